import { watched } from '../device/watched';
import { destinationOf, type RootProperties } from './destinationOf';
import type { SimulatedHost } from './SimulatedHost';

/** A native container: it holds one root of the app, or a screen that the host draws itself. */
export interface Container {
  identifier: string;
  content: { root: string; props: RootProperties } | { path: string; params: Record<string, unknown> };
  hidesTabBar: boolean;
  /** Out of sight already; unmounted once the script side has heard that it lost the focus. */
  closing: boolean;
}

export interface Tab {
  /** The first segment of the path that leads here. */
  name: string;
  title: string;
  root: string;
  badge: string | null;
  /** The tab's own root and what was opened above it; empty until the tab is first shown. */
  containers: Container[];
}

export interface Screens {
  tabs: Tab[];
  selected: number;
}

const TABS = [
  { name: 'home', title: 'Discover', root: 'Discovery' },
  { name: 'tickets', title: 'Tickets', root: 'Tickets' },
  { name: 'saved', title: 'Saved', root: 'SavedEvents' },
  { name: 'profile', title: 'Account', root: 'Profile' },
];

const ONBOARDING = 'OnBoarding';

/** The container that the user sees. */
export const frontOf = ({ tabs, selected }: Screens) =>
  tabs[selected]?.containers.filter(container => !container.closing).at(-1);

/** The host's tab bar and containers. Idle until `start`, so that component tests mount roots on their own. */
export class HostNavigation {
  /** Replaced as a whole by every change. */
  private shown = watched<Screens>({ tabs: [], selected: 0 });
  private opened = 0;
  /** The containers whose navigator has mounted, and the routes that wait for the others. */
  private ready = new Set<string>();
  private pendingRoutes = new Map<string, string[]>();

  constructor(private readonly host: SimulatedHost) {}

  /** Shows the tab with this title and opens the path. A path into a tab mounts only that tab. */
  start({ tab = 'Discover', path }: { tab?: string; path?: string } = {}) {
    this.change({ tabs: TABS.map(one => ({ ...one, badge: null, containers: [] })), selected: 0 });
    const leadsToTab = path !== undefined && 'tab' in destinationOf(path);
    if (!leadsToTab) this.selectTab(TABS.findIndex(({ title }) => title === tab));
    if (path !== undefined) this.open(path);
    if (!this.host.state.isFirstRun) return;
    this.host.state.isFirstRun = false;
    this.openRoot(ONBOARDING);
  }

  /** One root and nothing else, for work on that root. */
  startAlone(root: string, props: RootProperties) {
    const alone = { name: root, title: root, root, badge: null, containers: [] };
    this.change({ tabs: [alone], selected: 0 });
    this.openRoot(root, props);
  }

  reset() {
    this.shown.set({ tabs: [], selected: 0 });
    this.opened = 0;
    this.ready.clear();
    this.pendingRoutes.clear();
  }

  subscribe = this.shown.subscribe;

  get screens(): Screens {
    return this.shown.get();
  }

  get front(): Container | undefined {
    return frontOf(this.screens);
  }

  /** Mounts a tab's own root behind the one that shows. */
  mountTab(title: string) {
    const { tabs, selected } = this.screens;
    const index = tabs.findIndex(tab => tab.title === title);
    this.change({ ...this.withRoot(index), selected });
  }

  /** A tap on the shown tab closes what stands above its root; the next one is told to the root. */
  tapTab(index: number) {
    const tab = this.screens.tabs[index];
    if (!tab) return;
    if (index !== this.screens.selected) return this.selectTab(index);
    const [root, ...above] = tab.containers.filter(container => !container.closing);
    if (above.length > 0) return this.closeAll(above);
    if (root) {
      const { identifier } = root;
      this.host.later(() =>
        this.host.send('navigationEvent', { type: 'extraTabTap', identifier, tabIndex: index }),
      );
    }
  }

  /** Answers the app's `navigateTo`. */
  open(path: string, params: Record<string, unknown> = {}) {
    const destination = destinationOf(path);
    if ('native' in destination) this.push({ path, params });
    else if ('root' in destination) this.openRoot(destination.root, destination.props);
    else if (destination.props) this.openTabWithProps(destination.tab, destination.props);
    else this.openTab(destination.tab, destination.route);
  }

  openRoot(root: string, props: RootProperties = {}) {
    this.push({ root, props });
  }

  /** A tab's own root stays: leaving it leads to the first tab. */
  close(identifier: string) {
    const container = this.find(identifier);
    if (!container) return;
    if (this.screens.tabs.some(tab => tab.containers[0] === container)) this.selectTab(0);
    else this.closeAll([container]);
  }

  /** The onboarding always covers the tab bar, whatever it asks for. */
  hideTabBar(identifier: string, hidden: boolean) {
    const container = this.find(identifier);
    if (!container || ('root' in container.content && container.content.root === ONBOARDING)) return;
    if (container.hidesTabBar !== hidden) this.replace(container, { hidesTabBar: hidden });
  }

  setBadge(badge: string | null, name: string) {
    const tabs = this.screens.tabs.map(tab => (tab.name === name ? { ...tab, badge } : tab));
    this.change({ ...this.screens, tabs });
  }

  markReady(identifier: string) {
    this.ready.add(identifier);
    for (const route of this.pendingRoutes.get(identifier) ?? []) this.sendRoute(identifier, route);
    this.pendingRoutes.delete(identifier);
  }

  /** New listeners have missed what was sent before them. */
  repeatFocus() {
    this.host.later(() => {
      for (const container of this.screens.tabs.flatMap(tab => tab.containers))
        this.sendFocus(container, container === this.front);
    });
  }

  private openTab(name: string, route?: string) {
    const index = this.screens.tabs.findIndex(tab => tab.name === name);
    const mounted = this.screens.tabs[index]?.containers[0];
    this.selectTab(index, route);
    if (!mounted) return;
    this.closeAll(this.screens.tabs[index]?.containers.slice(1) ?? []);
    if (route === undefined) return;
    const { identifier } = mounted;
    if (this.ready.has(identifier)) this.sendRoute(identifier, route);
    else this.pendingRoutes.set(identifier, [...(this.pendingRoutes.get(identifier) ?? []), route]);
  }

  private openTabWithProps(name: string, props: RootProperties) {
    this.openTab(name);
    const tab = this.screens.tabs.find(each => each.name === name);
    if (tab?.containers[0]) this.replace(tab.containers[0], { content: { root: tab.root, props } });
  }

  private sendRoute(identifier: string, route: string) {
    this.host.later(() => this.host.send('navigationEvent', { type: 'setRoute', identifier, route }));
  }

  private selectTab(index: number, initialRoute?: string) {
    this.change(this.withRoot(index, initialRoute));
  }

  private withRoot(index: number, initialRoute?: string): Screens {
    const tab = this.screens.tabs[index];
    if (!tab) return this.screens;
    const own = tab.containers[0] ?? {
      identifier: `${tab.name}-tab`,
      content: { root: tab.root, props: initialRoute === undefined ? {} : { initialRoute } },
      hidesTabBar: false,
      closing: false,
    };
    return this.withContainers(index, [own, ...tab.containers.slice(1)]);
  }

  private push(content: Container['content']) {
    const { tabs, selected } = this.screens;
    const tab = tabs[selected];
    if (!tab) return;
    const container = {
      identifier: `container-${++this.opened}`,
      content,
      hidesTabBar: true,
      closing: false,
    };
    this.change(this.withContainers(selected, [...tab.containers, container]));
  }

  private withContainers(index: number, containers: Container[]): Screens {
    const tabs = this.screens.tabs.map((tab, at) => (at === index ? { ...tab, containers } : tab));
    return { tabs, selected: index };
  }

  private closeAll(containers: Container[]) {
    if (containers.length === 0) return;
    for (const container of containers) this.replace(container, { closing: true });
    this.host.later(() => {
      const closed = new Set(containers.map(container => container.identifier));
      this.changeContainers(all => all.filter(container => !closed.has(container.identifier)));
    });
  }

  private find(identifier: string) {
    return this.screens.tabs.flatMap(tab => tab.containers).find(one => one.identifier === identifier);
  }

  private replace({ identifier }: Container, changes: Partial<Container>) {
    this.changeContainers(all =>
      all.map(one => (one.identifier === identifier ? { ...one, ...changes } : one)),
    );
  }

  private changeContainers(change: (containers: Container[]) => Container[]) {
    const tabs = this.screens.tabs.map(tab => ({ ...tab, containers: change(tab.containers) }));
    this.change({ ...this.screens, tabs });
  }

  private change(screens: Screens) {
    const before = this.front;
    this.shown.set(screens);
    const after = this.front;
    if (before?.identifier !== after?.identifier) {
      if (before) this.host.later(() => this.sendFocus(before, false));
      if (after) this.host.later(() => this.sendFocus(after, true));
    }
  }

  private sendFocus({ identifier }: Container, hasFocus: boolean) {
    this.host.send('navigationEvent', { type: 'focus', identifier, hasFocus });
  }
}
