import type { HostModules } from 'attendee-common/host';
import type { SimulatedHost } from './SimulatedHost';

const eventSource = { addListener() {}, removeListeners() {} };

export function createHostModules(host: SimulatedHost): HostModules {
  return {
    HTTPClientBridge: {
      get: async () => ({}),
      post: async () => ({}),
      getUserAgent: async () => 'QuorviaAttendee/9.1 simulator/1',
    },
    AuthenticationBridge: {
      isAuthenticated: async () => host.state.user !== null,
      getAuthenticationToken: async () => host.state.user?.token ?? '',
      setToken: async () => undefined,
      logout: () => {
        host.state.user = null;
        host.send('authenticationStateEvent', { isAuthenticated: false });
        host.send('authenticationEvent', false);
      },
    },
    AuthenticationEventEmitter: eventSource,
    EnvironmentBridge: {
      environmentName: async () => host.state.environmentName,
      buildVariant: async () => host.state.buildVariant,
    },
    NativeNavigation: {
      ...eventSource,
      onBack() {},
      setTabBarHidden() {},
      navigationReady() {},
      navigateTo() {},
      close() {},
    },
    UserProfileBridge: {
      getUser: async () => ({ id: host.state.user?.id ?? '', name: host.state.user?.name ?? '' }),
      hasContacts: async () => host.state.user?.hasContacts ?? null,
      setHasContacts: async () => undefined,
      getUserEncryptedId: async () => null,
    },
    UserProfileEventEmitter: eventSource,
    StatsigClientBridge: {
      getExperiment: async key => host.state.experiments[key],
      getExperimentWithoutExposure: async key => host.state.experiments[key],
      manuallyExposeToExperiment: async () => undefined,
      setUserProperties: async () => undefined,
      logEvent: async () => undefined,
      logActionEvent: async () => undefined,
      getStableID: async () => 'simulated-device',
    },
    FeatureFlagBridge: {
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
    EventBookmarksBridge: {
      ...eventSource,
      getBookmarks: async () => host.state.bookmarks,
      addBookmark() {},
      removeBookmark() {},
    },
    FollowOrganizersBridge: {
      ...eventSource,
      getFollowedOrganizers: async () => ({ ids: host.state.followedOrganizers }),
      addFollowedOrganizer: async () => undefined,
      removeFollowedOrganizer: async () => undefined,
    },
    UserFollowingCreatorsEventEmitter: eventSource,
    UserLocationModule: {
      getCurrentLocation: async () => host.state.place && { place: host.state.place },
      setSelectedLocation: async () => undefined,
    },
    UserLocationEventEmitter: eventSource,
    NotificationPermissionBridge: {
      requestNotificationPermission: async () => host.state.notificationsAllowed,
    },
    AdsEngagementClientBridge: { addRecord() {} },
    EventShareBridge: { shareEvent: async () => undefined },
    OrganizerShareBridge: { shareOrganizer: async () => undefined },
    CollectionShareBridge: { shareCollection: async () => undefined },
    AddToWalletBridge: { addToWallet() {} },
    CalendarBridge: { schedule: async () => undefined },
    InAppAnnouncementBridge: { canShowAnnouncement: async () => false, setAnnouncementShown() {} },
    ContactBook: { getContacts: async () => [] },
    SocialOnboardingModule: { setOnboardingState() {} },
    UserNotificationsBadge: { setBadge() {} },
    AccountBadgeBridge: { syncBadge: async () => undefined },
    DeveloperSettingsModule: { isDeveloperSettingsEnabled: async () => false },
  };
}
