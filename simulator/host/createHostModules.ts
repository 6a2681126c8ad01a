/*
 * Builds the table of native modules that the app calls, with every answer drawn from the given
 * host. The methods look at the host's state when they are called, so a table built once keeps
 * following sign-ins and resets. Changes to bookmarks, followed organizers, place and sign-in go
 * through the host's own methods, which also send the events; a few setters write to the state
 * directly and send none. Modules whose effects the simulator has no use for just settle.
 */
import type { HostModules } from 'attendee-common/host';
import { backend } from '../services';
import type { SimulatedHost } from './SimulatedHost';

/**
 * React Native's NativeEventEmitter calls these two on its module. They can stay empty because the
 * host emits through DeviceEventEmitter, which keeps the listeners itself.
 */
const eventSource = { addListener() {}, removeListeners() {} };

export function createHostModules(host: SimulatedHost): HostModules {
  // The user is read for each request, so a new token counts from the next call on.
  const request = (method: 'GET' | 'POST') => (path: string, data: Record<string, unknown>) =>
    backend.platform(method, path, withoutAbsent(data), host.state.user);

  return {
    HTTPClientBridge: {
      get: request('GET'),
      post: request('POST'),
      getUserAgent: async () => host.state.userAgent,
    },
    AuthenticationBridge: {
      isAuthenticated: async () => host.state.user !== null,
      getAuthenticationToken: async () => host.state.user?.token ?? null,
      async setToken(token) {
        // Puts a copy in place instead of changing the user, since the object may be shared: the
        // contacts measurement assigns one of the services' people directly. Without a user the
        // token is dropped.
        if (host.state.user) host.state.user = { ...host.state.user, token };
      },
      logout: () => host.signOut(),
    },
    AuthenticationEventEmitter: eventSource,
    EnvironmentBridge: {
      environmentName: async () => host.state.environmentName,
      buildVariant: async () => host.state.buildVariant,
    },
    NativeNavigation: {
      // Unlike the empty event sources, subscribing has an effect here: it calls the navigation's
      // repeatFocus.
      addListener: () => host.navigation.repeatFocus(),
      removeListeners() {},
      onBack: identifier => host.navigation.close(identifier),
      setTabBarHidden: (identifier, hidden) => host.navigation.hideTabBar(identifier, hidden),
      navigationReady: identifier => host.navigation.markReady(identifier),
      navigateTo: (path, params) => host.navigation.open(path, params),
      close: identifier => host.navigation.close(identifier),
    },
    UserProfileBridge: {
      // Only the id and the name go to the app; the token has a call of its own.
      getUser: async () => (host.state.user ? { id: host.state.user.id, name: host.state.user.name } : null),
      async hasContacts() {
        const { user } = host.state;
        // Null when signed out. A finished sync wins over the stored flag, so setting the flag to
        // false does not take back a true that came from the sync.
        return user && (backend.socialGraph.hasFinishedSync(user.id) || user.hasContacts);
      },
      async setHasContacts(hasContacts) {
        if (host.state.user) host.state.user = { ...host.state.user, hasContacts };
      },
      // User 1 gets "encrypted-1"; nobody signed in gives null.
      getUserEncryptedId: async () => host.state.user && `encrypted-${host.state.user.id}`,
    },
    UserProfileEventEmitter: eventSource,
    StatsigClientBridge: {
      // An experiment that the state doesn't list gives undefined. Both getters answer alike and
      // differ only in the name under which the call is recorded.
      getExperiment: async key => host.state.experiments[key],
      getExperimentWithoutExposure: async key => host.state.experiments[key],
      manuallyExposeToExperiment: async () => undefined,
      setUserProperties: async () => undefined,
      logEvent: async () => undefined,
      logActionEvent: async () => undefined,
      getStableID: async () => host.state.stableId,
    },
    FeatureFlagBridge: {
      // Only an absent flag falls back to the default: a flag set to false stays false even where
      // the default is true.
      getFeatureFlag: async (key, defaultValue) => host.state.featureFlags[key] ?? defaultValue,
      getFeatureFlagWithAttributes: async (key, _traffic, defaultValue) =>
        host.state.featureFlags[key] ?? defaultValue,
    },
    DevTrackerBridge: {
      startTrace: async () => true,
      stopTrace: async () => undefined,
      stopStartupTrace: async () => undefined,
      abandonTrace: async () => undefined,
      startView: async () => true,
      stopView: async () => undefined,
      logAction: async () => undefined,
      startupFeatureResolution: async () => undefined,
    },
    QualtricsBridge: { initialize: async () => true, triggerIntercept: async () => true },
    SprigBridge: {
      configure() {},
      setUserIdentifier() {},
      logout() {},
      track: async () => (host.state.hasSurvey ? 'READY' : 'NO_SURVEY'),
      // The app doesn't wait for the survey to be closed; void drops the promise.
      presentSurvey: () => void host.present('Survey', {}),
    },
    EventBookmarksBridge: {
      ...eventSource,
      getBookmarks: async () => host.state.bookmarks,
      // The state changes at once and the event follows in a later turn, so getBookmarks called
      // straight afterwards already has the new list.
      addBookmark: (eventId, identifier) =>
        host.setBookmarks(withValue(host.state.bookmarks, eventId), identifier),
      removeBookmark: (eventId, identifier) =>
        host.setBookmarks(withoutValue(host.state.bookmarks, eventId), identifier),
    },
    FollowOrganizersBridge: {
      ...eventSource,
      getFollowedOrganizers: async () => ({ ids: host.state.followedOrganizers }),
      // The promise resolves before the events about the change go out, as those wait for a timer.
      addFollowedOrganizer: async (id, _source, identifier) =>
        host.setFollowedOrganizers(withValue(host.state.followedOrganizers, id), identifier),
      removeFollowedOrganizer: async (id, _source, identifier) =>
        host.setFollowedOrganizers(withoutValue(host.state.followedOrganizers, id), identifier),
    },
    UserFollowingCreatorsEventEmitter: eventSource,
    UserLocationModule: {
      getCurrentLocation: async () => host.state.place && { place: host.state.place },
      setSelectedLocation: async (id, name) => host.selectPlace(id, name),
    },
    UserLocationEventEmitter: eventSource,
    NotificationPermissionBridge: {
      // Looked up at the time of the call, because the browser's start-up puts its own function on
      // the host.
      requestNotificationPermission: () => host.requestNotifications(),
    },
    AdsEngagementClientBridge: { addRecord() {} },
    EventShareBridge: { shareEvent: event => host.present('Share', event) },
    OrganizerShareBridge: { shareOrganizer: organizer => host.present('Share', organizer) },
    CollectionShareBridge: { shareCollection: collection => host.present('Share', collection) },
    AddToWalletBridge: {
      addToWallet(eventId, barcode, orderId, attendeeId) {
        host.present('Add to wallet', { eventId, barcode, orderId, attendeeId });
      },
    },
    CalendarBridge: { schedule: entry => host.present('Add to calendar', entry) },
    InAppAnnouncementBridge: {
      canShowAnnouncement: async () => host.state.canShowAnnouncement,
      setAnnouncementShown() {
        // Stays false until something sets it again or the host is reset.
        host.state.canShowAnnouncement = false;
      },
    },
    ContactBook: {
      async getContacts() {
        // In an async method the throw reaches the app as a rejected promise.
        if (!host.mayReadContacts()) throw new Error('Contacts permission was not granted');
        return host.state.contacts;
      },
    },
    SocialOnboardingModule: { setOnboardingState() {} },
    UserNotificationsBadge: { setBadge: (badge, tab) => host.navigation.setBadge(badge, tab) },
    AccountBadgeBridge: { syncBadge: async () => undefined },
    DeveloperSettingsModule: { isDeveloperSettingsEnabled: async () => host.state.developerSettings },
  };
}

/** An absent value leaves its parameter out of the request. */
const withoutAbsent = (data: Record<string, unknown> = {}) =>
  Object.fromEntries(Object.entries(data).filter(([, value]) => value !== undefined && value !== null));

/**
 * Removing the value first keeps it from appearing twice and moves it to the end: adding 12 to 12,
 * 13 gives 13, 12.
 */
const withValue = (values: string[], value: string) => [...withoutValue(values, value), value];
/**
 * Makes a new array even when nothing matches. Payloads waiting to be sent hold the earlier
 * arrays, so changing a list in place would alter them.
 */
const withoutValue = (values: string[], value: string) => values.filter(other => other !== value);
