/*
 * Draws a button for each tab and reports a press by the tab's index, the selected tab's included;
 * the new selection comes back through the props.
 */
import { host, type Screens } from '../host';

export function TabBar({ tabs, selected }: Screens) {
  return (
    <div className="tab-bar" role="tablist" aria-label="Host tabs">
      {tabs.map((tab, index) => (
        <button
          key={tab.name}
          type="button"
          role="tab"
          aria-selected={index === selected}
          onClick={() => host.navigation.tapTab(index)}
        >
          {tab.title}
          {tab.badge !== null && <span role="img" aria-label="New" className="badge" />}
        </button>
      ))}
    </div>
  );
}
