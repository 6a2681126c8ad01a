/*
 * Draws the host's navigation state as a phone. The containers of all tabs stay mounted under
 * their identifiers, so a root keeps its state while another is in front; those behind are inert
 * and take no input. Content with a root key mounts a root of the app, and other content becomes a
 * native screen. The tab bar, system views and status bar follow the containers.
 */
import { useSyncExternalStore } from 'react';
import { mountedStatusBars } from '../device/statusBar';
import { frontOf, host } from '../host';
import { NativeScreen } from './NativeScreen';
import { RootContainer } from './RootContainer';
import { SystemViews } from './SystemViews';
import { TabBar } from './TabBar';
import './phone.css';

/** The host application as the user sees it: the app's roots in their containers, above the tab bar. */
export function Phone() {
  // React compares snapshots by identity, so a change shows only if the host replaces the screens
  // object.
  const screens = useSyncExternalStore(host.navigation.subscribe, () => host.navigation.screens);
  // The last of the mounted status bars decides the style; with none mounted the attribute is left
  // out.
  const statusBar = useSyncExternalStore(mountedStatusBars.subscribe, mountedStatusBars.get).at(-1);
  const front = frontOf(screens);
  const hasTabBar = screens.tabs.length > 1;

  return (
    <div className="phone">
      {screens.tabs
        .flatMap(tab => tab.containers)
        .map(container => (
          <div
            key={container.identifier}
            className="container"
            data-container={container.identifier}
            data-above-tab-bar={(hasTabBar && !container.hidesTabBar) || undefined}
            inert={container !== front}
          >
            {'root' in container.content ? (
              <RootContainer identifier={container.identifier} {...container.content} />
            ) : (
              <NativeScreen identifier={container.identifier} {...container.content} />
            )}
          </div>
        ))}
      {hasTabBar && !front?.hidesTabBar && <TabBar {...screens} />}
      <SystemViews />
      <div className="status-bar" data-style={statusBar?.barStyle} aria-hidden>
        9:41
      </div>
      <div className="home-indicator" aria-hidden />
    </div>
  );
}
