import type { HostEventName, HostEventPayload, HostModules } from 'attendee-common/host';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { backend } from '../services';
import { createHostModules } from './createHostModules';
import { HostNavigation } from './HostNavigation';
import { type HostState, initialHostState, type SimulatedUser } from './HostState';

type ModuleName = keyof HostModules;
type MethodName<M extends ModuleName> = Extract<keyof NonNullable<HostModules[M]>, string>;

export interface HostCall {
  module: string;
  method: string;
  args: unknown[];
}

/**
 * The native host application's place: answers every module call from one state, records the calls,
 * and sends the host's events. Serves the browser and the component tests alike.
 */
export class SimulatedHost {
  state: HostState = initialHostState();
  calls: HostCall[] = [];
  readonly navigation = new HostNavigation(this);
  /** Shows one of the system's own sheets until the user is done with it. A phone without a screen has none. */
  present: (title: string, details: object) => Promise<void> = async () => {};
  requestNotifications = async () => this.state.notificationsAllowed;
  /** The browser's phone goes by its contacts permission; a component test spies on this. */
  mayReadContacts = (): boolean => true;
  private overrides = new Map<string, (...args: never[]) => unknown>();
  private run = 0;

  /** Puts the host's modules where the app looks for them. */
  install() {
    Object.assign(NativeModules, this.recorded(createHostModules(this)));
    backend.accountOf = id => (id === this.state.user?.id ? this.state : this.state.accounts[id]);
  }

  /** Back to a fresh phone; modules stay installed. */
  reset() {
    this.run++;
    this.state = initialHostState();
    this.calls = [];
    this.overrides.clear();
    this.navigation.reset();
  }

  send<Name extends HostEventName>(eventName: Name, payload: HostEventPayload<Name>) {
    DeviceEventEmitter.emit(eventName, payload);
  }

  /** The host's own events arrive in a later turn; what is under way at a reset never does. */
  later(task: () => void) {
    const { run } = this;
    setTimeout(() => run === this.run && task());
  }

  /** Lets one call answer differently, for example with a rejection, until the next reset. */
  override<M extends ModuleName>(module: M, method: MethodName<M>, answer: (...args: never[]) => unknown) {
    this.overrides.set(`${module}.${method}`, answer);
  }

  restore<M extends ModuleName>(module: M, method: MethodName<M>) {
    this.overrides.delete(`${module}.${method}`);
  }

  /** The arguments of each call of one method, oldest first. */
  callsOf<M extends ModuleName>(module: M, method: MethodName<M>): unknown[][] {
    return this.calls.filter(call => call.module === module && call.method === method).map(call => call.args);
  }

  signIn(user: Omit<SimulatedUser, 'hasContacts'> & Partial<SimulatedUser>) {
    if (this.state.user) this.signOut();
    const kept = this.state.accounts[user.id] ?? { bookmarks: [], followedOrganizers: [] };
    Object.assign(this.state, kept, { user: { hasContacts: false, ...user } });
    this.announceUser();
  }

  signOut() {
    const { user, bookmarks, followedOrganizers } = this.state;
    if (user) this.state.accounts[user.id] = { bookmarks, followedOrganizers };
    Object.assign(this.state, { user: null, bookmarks: [], followedOrganizers: [] });
    this.announceUser();
  }

  /** The identifier names the container whose root made the change; changes of the host's own have none. */
  setBookmarks(bookmarks: string[], identifier = '') {
    this.state.bookmarks = bookmarks;
    this.later(() => this.send('SET_ALL_BOOKMARKS', { identifier, bookmarks }));
  }

  setFollowedOrganizers(ids: string[], identifier = '') {
    this.state.followedOrganizers = ids;
    this.later(() => {
      this.send('followedCreatorsEvent', { identifier, ids });
      this.send('userFollowedCreatorsEvent', { ids });
    });
  }

  /** The host knows more of a place than its name only when it knew the place before. */
  selectPlace(id: string, name: string) {
    const unknown = { latitude: '', longitude: '', locationSlug: '', timezone: '', locationType: '' };
    this.setPlace({ ...unknown, ...(this.state.place?.id === id && this.state.place), id, name });
  }

  setPlace(place: HostState['place']) {
    this.state.place = place;
    this.later(() => this.send('userLocationEvent', { place }));
  }

  private announceUser() {
    const { user, bookmarks, followedOrganizers } = this.state;
    const isAuthenticated = user !== null;
    this.later(() => {
      this.send('authenticationStateEvent', { isAuthenticated, authToken: user?.token });
      this.send('authenticationEvent', isAuthenticated);
      this.send('userProfileEvent', user && { id: user.id, name: user.name });
    });
    this.setBookmarks(bookmarks);
    this.setFollowedOrganizers(followedOrganizers);
  }

  private recorded(modules: HostModules) {
    return Object.fromEntries(
      Object.entries(modules).map(([module, methods]) => [
        module,
        Object.fromEntries(
          Object.entries(methods as Record<string, (...args: unknown[]) => unknown>).map(
            ([method, answer]) => [
              method,
              (...args: unknown[]) => {
                this.calls.push({ module, method, args });
                const override = this.overrides.get(`${module}.${method}`) as typeof answer | undefined;
                return (override ?? answer)(...args);
              },
            ],
          ),
        ),
      ]),
    );
  }
}
