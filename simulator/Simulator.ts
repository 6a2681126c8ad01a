import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import type { Permission, PermissionStatus } from 'attendee-common';
import type { HostEventName, HostEventPayload } from 'attendee-common/host';
import { AppRegistry } from 'react-native';
import { shownAlert } from './device/alert';
import { AppState, leaveApp, returnToFront } from './device/appState';
import { pressBack } from './device/backButton';
import { device } from './device/Device';
import { keyboardShown, showKeyboard } from './device/keyboard';
import { installedSchemes, openedOutside, returnToApp } from './device/linking';
import { host } from './host';
import { backend, type Fault, people } from './services';
import { startFresh } from './session';

declare global {
  var simulator: Simulator;
}

export type PersonName = keyof typeof people;

/** Everything that can happen to the phone and around it, for the panel beside it and for journeys. */
export class Simulator {
  readonly host = host;
  readonly device = device;
  readonly backend = backend;

  signIn(name: PersonName) {
    host.signIn(people[name]);
  }

  signOut() {
    host.signOut();
  }

  setOnline(online: boolean) {
    device.setOnline(online);
  }

  setInBackground(inBackground: boolean) {
    if (inBackground) leaveApp();
    else returnToFront();
  }

  get inBackground() {
    return AppState.currentState !== 'active';
  }

  /** Android's button; on iOS the swipe from the edge, which leads to the same place. */
  async pressBack() {
    // A phone keeps the order: the app hears which root is in front before it hears of the press.
    await new Promise<void>(resolve => host.later(resolve));
    const { front } = host.navigation;
    if (openedOutside.get() !== null) return returnToApp();
    // The system's dialogs want an answer.
    if (shownAlert.get()) return;
    if (front && ('path' in front.content || !pressBack())) host.navigation.close(front.identifier);
  }

  tapTab(title: string) {
    host.navigation.tapTab(host.navigation.screens.tabs.findIndex(tab => tab.title === title));
  }

  showKeyboard(show: boolean) {
    showKeyboard(show);
  }

  get keyboardShown() {
    return keyboardShown.get();
  }

  /** Changes a permission in the system's settings; "denied" is one that was never asked for. */
  setPermission(permission: Permission, status: PermissionStatus) {
    device.setPermission(permission, status);
  }

  /** What the user will say when the app asks. */
  answerPermission(permission: Permission, answer: PermissionStatus) {
    device.settings.answers[permission] = answer;
  }

  /** Puts an app on the phone that opens addresses of these kinds. */
  installApp(...schemes: string[]) {
    for (const scheme of schemes) installedSchemes.add(scheme);
  }

  /** The app reads the languages when it starts, so a change is followed by a reload. */
  setLocales(...locales: string[]) {
    device.settings.locales = locales;
  }

  /** Changes the text size in the system's settings. */
  setFontScale(scale: number) {
    device.setFontScale(scale);
  }

  /** Makes it another version of Android: 33 is Android 13. */
  setApiLevel(apiLevel: number) {
    device.settings.apiLevel = apiLevel;
  }

  /** Opens a path as if a feature had handed it to the host. */
  open(path: string, params?: Record<string, unknown>) {
    host.navigation.open(path, params);
  }

  openRoot(root: string, props?: Record<string, unknown>) {
    host.navigation.openRoot(root, props);
  }

  /** Puts entries into the app's storage, as an earlier run or another feature would have. */
  store(entries: Record<string, string>) {
    return createAsyncStorage('attendee').setMany(entries);
  }

  setFlag(key: string, on: boolean) {
    host.state.featureFlags[key] = on;
  }

  setExperiment(key: string, parameters: Record<string, unknown>) {
    host.state.experiments[key] = parameters;
  }

  send<Name extends HostEventName>(eventName: Name, payload: HostEventPayload<Name>) {
    host.send(eventName, payload);
  }

  /** "GET /orders" fails on whichever host, with every path below it, until it is mended. */
  fail(endpoint: string, fault: Fault) {
    backend.faults.set(endpoint, fault);
  }

  mend(endpoint?: string) {
    backend.faults.clear(endpoint);
  }

  get faults() {
    return backend.faults.all;
  }

  restart() {
    location.reload();
  }

  /** Restarts as a phone on which the app was just installed. */
  startFresh() {
    startFresh({ isFirstRun: false });
  }

  /** The same, with the onboarding that a new user sees. */
  startFirstRun() {
    startFresh({ isFirstRun: true });
  }

  get calls() {
    return host.calls;
  }

  get requests() {
    return backend.requests;
  }

  /** What can be opened by name. */
  get registeredRoots() {
    return AppRegistry.getAppKeys();
  }

  /** The mounted roots by name, hidden ones too. */
  get roots() {
    return host.navigation.screens.tabs
      .flatMap(tab => tab.containers)
      .flatMap(({ content, identifier }) => ('root' in content ? [{ root: content.root, identifier }] : []));
  }
}
