/*
 * Renders a titled list of checkboxes whose ticks belong to the parent. Each tap builds a new key
 * list with `toggled`, hands it to `setSelected` and then reports that same list to analytics. The
 * only state kept here is whether the list is expanded. Without a `visibleItemsLimit` the section
 * shows all keys and has neither a reset link nor a toggle.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { checkboxSelectionPayload } from '../analytics/checkboxSelectionPayload';
import { logItemTap, trackCheckboxTap, trackFilterEvent } from '../analytics/filterEvents';
import { CheckboxRow } from './CheckboxRow';
import { SectionHeader } from './SectionHeader';
import { ShowAllToggle } from './ShowAllToggle';
import { toggled } from './toggled';

interface Props {
  title: string;
  dataKeys: readonly string[];
  getDataItemTitle: (key: string) => string;
  selected: readonly string[];
  setSelected: (keys: readonly string[]) => void;
  isActiveSearch: boolean;
  displayOptions: { visibleItemsLimit?: number; showMoreItemsTitle: string; showLessItemsTitle: string };
}

export function CheckboxSection({
  title,
  dataKeys,
  getDataItemTitle,
  selected,
  setSelected,
  isActiveSearch,
  displayOptions,
}: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const limit = displayOptions.visibleItemsLimit;
  const hasLimit = limit !== undefined;

  function toggle(key: string) {
    // Analytics needs `keys`, as `selected` still holds the list from before the tap during this
    // render. With ["a"] selected, a tap on "b" reports ["a", "b"].
    const keys = toggled(selected, key);
    setSelected(keys);
    const payload = checkboxSelectionPayload(title, keys, getDataItemTitle);
    trackCheckboxTap(payload);
    logItemTap(payload, isActiveSearch);
  }

  function reset() {
    setSelected([]);
    trackFilterEvent(HEAP_EVENTS.RESET_CATEGORY_FILTERS, isActiveSearch);
  }

  function toggleExpanded() {
    setExpanded(!isExpanded);
    // `isExpanded` keeps its value from before the press here, so true means that the list is
    // being collapsed.
    trackFilterEvent(
      isExpanded ? HEAP_EVENTS.SHOW_LESS_CATEGORY_FILTERS : HEAP_EVENTS.SHOW_ALL_CATEGORY_FILTERS,
      isActiveSearch,
    );
  }

  // `slice(0, undefined)` returns the whole list, so a missing limit needs no case of its own.
  // With a limit of 5 and 8 keys, five rows show until the list is expanded.
  return (
    <View>
      <SectionHeader title={title} onReset={hasLimit && selected.length > 0 ? reset : undefined} />
      {(isExpanded ? dataKeys : dataKeys.slice(0, limit)).map(key => (
        <CheckboxRow
          key={key}
          testID={`checkbox-${key}`}
          value={getDataItemTitle(key)}
          isChecked={selected.includes(key)}
          onChange={() => toggle(key)}
        />
      ))}
      {hasLimit && (
        <ShowAllToggle
          title={isExpanded ? displayOptions.showLessItemsTitle : displayOptions.showMoreItemsTitle}
          isExpanded={isExpanded}
          onPress={toggleExpanded}
        />
      )}
    </View>
  );
}
