/*
 * Types the border between the script side and the native host: the modules with their calls, the
 * records that these take, and the events that come back. `hostModules` casts the platform's
 * modules to `HostModules`, so nothing here is checked at run time, and a signature must be
 * changed together with the native side. `HostEvents` ties each event to its sending module and
 * its payload, which lets `HostEventSubscribers` accept only pairs that belong together.
 */
import type { NavigationEvent } from './NavigationEvent';

/** Decoded JSON of the platform API. An error can come as an ordinary record that holds `status_code`. */
type PlatformAnswer = unknown;
/**
 * Values are strings, so a flag travels as text, such as `ignore_pending_order_form: 'true'`.
 */
export type PlatformParams = Record<string, string | undefined>;

export interface HostUser {
  id: string;
  name: string;
}

/**
 * The coordinates are strings and have to be parsed before any calculation.
 */
export interface HostPlace {
  id: string;
  name: string;
  latitude: string;
  longitude: string;
  locationSlug: string;
  timezone: string;
  locationType: string;
}

/**
 * No handle connects the calls of a trace: its end repeats the feature, label and variable of its
 * start.
 */
export interface TraceInfo {
  feature: string;
  label: string;
  variable: 'startup' | 'network' | 'tti' | 'p2p' | 's2s';
}

export interface ViewInfo {
  feature: string;
  name: string;
}

export interface LogActionInfo {
  feature: string;
  label: string;
  attributes?: Record<string, unknown>;
}

/**
 * The times are plain strings, and the type doesn't enforce a format.
 */
export interface CalendarEventRecord {
  id: string;
  name: string;
  summary: string;
  url: string;
  venue: string;
  start: string;
  end: string;
}

interface SharePayload {
  id: string;
  title: string;
  url: string;
  shareSource: string;
}

interface EventSharePayload extends SharePayload {
  venue?: string;
  displayDateTime?: string;
  isSuggested?: boolean;
}

/**
 * Collections are shared with this record too, so a field added for organizers becomes one for
 * them as well.
 */
interface OrganizerSharePayload extends SharePayload {
  affiliateCode: string;
}

export interface DeviceContact {
  phoneNumbers: string[];
}

type ExperimentParameters = Record<string, unknown>;
type Metadata = Record<string, unknown>;

/**
 * The native host application as the script side sees it: every module, every call.
 * A module that older hosts lack is marked optional; its callers do without it.
 */
export interface HostModules {
  /** A response with an error status rejects with that status as its code, such as "404"; other failures don't. */
  HTTPClientBridge: {
    get(path: string, params: PlatformParams): Promise<PlatformAnswer>;
    /**
     * Unlike the parameters of `get`, the body can hold numbers, lists and nested records.
     */
    post(path: string, body: Record<string, unknown>): Promise<PlatformAnswer>;
    getUserAgent(): Promise<string | null>;
  };
  AuthenticationBridge: {
    isAuthenticated(): Promise<boolean>;
    /** Nothing for a guest. */
    getAuthenticationToken(): Promise<string | null | undefined>;
    setToken(token: string): Promise<unknown>;
    /** Can reject if the user stays signed in. */
    logout(): void | Promise<void>;
  };
  /**
   * Sends both events about the sign-in, while the calls are on `AuthenticationBridge`.
   */
  AuthenticationEventEmitter: HostEventSource;
  EnvironmentBridge: {
    environmentName(): Promise<string>;
    buildVariant(): Promise<string>;
  };
  NativeNavigation: HostEventSource & {
    /**
     * Optional on its own: a host can have the module without this call, so check for the member
     * too.
     */
    onBack?(identifier: string): void;
    /**
     * `identifier` names the container that is meant, as it does in a `NavigationEvent`.
     */
    setTabBarHidden(identifier: string, hidden: boolean): void;
    navigationReady(identifier: string): void;
    navigateTo(path: string, params?: Record<string, unknown>): void;
    close(identifier: string): void;
  };
  UserProfileBridge: {
    /** Nothing for a guest. */
    getUser(): Promise<HostUser | null | undefined>;
    /**
     * The answer can be null or undefined, which a strict comparison with false doesn't catch.
     */
    hasContacts(): Promise<boolean | null | undefined>;
    setHasContacts(hasContacts: boolean): Promise<void>;
    getUserEncryptedId(): Promise<string | null>;
  };
  UserProfileEventEmitter: HostEventSource;
  StatsigClientBridge: {
    getExperiment(key: string): Promise<ExperimentParameters | null | undefined>;
    /**
     * For reading an experiment without counting the user as exposed; `manuallyExposeToExperiment`
     * reports the exposure separately.
     */
    getExperimentWithoutExposure(key: string): Promise<ExperimentParameters | null | undefined>;
    manuallyExposeToExperiment(key: string): Promise<void>;
    setUserProperties(properties: Record<string, string>): Promise<void>;
    logEvent(
      category: string,
      area: string,
      action: string,
      object: string,
      metadata: Metadata,
    ): Promise<unknown>;
    logActionEvent(action: string, metadata: Metadata): Promise<unknown>;
    getStableID(): Promise<string>;
  };
  FeatureFlagBridge: {
    /**
     * `hostModules` sets no time limit here, so the promise stays pending until the host answers,
     * and `defaultValue` doesn't stand in for a late answer on the script side.
     */
    getFeatureFlag(key: string, defaultValue: boolean): Promise<boolean>;
    getFeatureFlagWithAttributes(
      key: string,
      trafficType: string,
      defaultValue: boolean,
      attributes: Record<string, unknown>,
    ): Promise<boolean>;
  };
  DevTrackerBridge: {
    startTrace(trace: TraceInfo): Promise<unknown>;
    stopTrace(trace: TraceInfo): Promise<void>;
    stopStartupTrace(name: string): Promise<void>;
    /**
     * Ends a trace in place of `stopTrace` when the request fails. A failed reading of orders
     * reports `startTrace`, `abandonTrace` and then `logAction`.
     */
    abandonTrace(trace: TraceInfo): Promise<void>;
    startView(view: ViewInfo): Promise<unknown>;
    stopView(view: ViewInfo): Promise<void>;
    logAction(action: LogActionInfo): Promise<void>;
    startupFeatureResolution(feature: string, resolution: 'success' | 'failure'): Promise<void>;
  };
  QualtricsBridge: {
    initialize(brandId: string): Promise<unknown>;
    triggerIntercept(): Promise<unknown>;
  };
  /**
   * `hostModules` passes an absent module on as undefined, so callers need `?.` here and for the
   * other optional ones.
   */
  SprigBridge?: {
    configure(environmentId: string): void;
    setUserIdentifier(userId: string): void;
    logout(): void;
    /** Resolves to the state of the event's survey: "READY" when there is one to present. */
    track(eventName: string, userId: string | null, properties: Record<string, string>): Promise<string>;
    presentSurvey(): void;
  };
  EventBookmarksBridge: HostEventSource & {
    /** Must answer without a network too: until then the Saved tab shows no events. */
    getBookmarks(): Promise<string[]>;
    /**
     * Returns nothing, so a caller can't learn from it whether the bookmark was saved. The same
     * goes for `removeBookmark`.
     */
    addBookmark(eventId: string, identifier: string): void;
    removeBookmark(eventId: string, identifier: string): void;
  };
  FollowOrganizersBridge: HostEventSource & {
    /**
     * The ids come inside a record, not as a bare array like those of `getBookmarks`.
     */
    getFollowedOrganizers(): Promise<{ ids: string[] }>;
    addFollowedOrganizer(organizerId: string, source: string, identifier: string): Promise<unknown>;
    removeFollowedOrganizer(organizerId: string, source: string, identifier: string): Promise<unknown>;
  };
  UserFollowingCreatorsEventEmitter: HostEventSource;
  UserLocationModule?: {
    getCurrentLocation(): Promise<{ place: HostPlace } | null | undefined>;
    setSelectedLocation(placeId: string, name: string): Promise<unknown>;
  };
  UserLocationEventEmitter: HostEventSource;
  NotificationPermissionBridge?: { requestNotificationPermission(): Promise<boolean> };
  AdsEngagementClientBridge: { addRecord(record: object): void };
  EventShareBridge?: { shareEvent(event: EventSharePayload): Promise<unknown> };
  OrganizerShareBridge?: { shareOrganizer(organizer: OrganizerSharePayload): Promise<unknown> };
  CollectionShareBridge?: { shareCollection(collection: OrganizerSharePayload): Promise<unknown> };
  AddToWalletBridge: {
    /**
     * Four strings in a row: the type checker can't notice two that are swapped, so mind the
     * order.
     */
    addToWallet(eventId: string, barcode: string, orderId: string, attendeeId: string): void;
  };
  CalendarBridge: { schedule(event: CalendarEventRecord): Promise<unknown> };
  InAppAnnouncementBridge: {
    /**
     * Only asks; a caller that goes on to show the announcement reports it with
     * `setAnnouncementShown`.
     */
    canShowAnnouncement(): Promise<boolean>;
    setAnnouncementShown(): void;
  };
  /**
   * May take as long as `timeLimits.upload`, not just `timeLimits.request`.
   */
  ContactBook: { getContacts(): Promise<DeviceContact[]> };
  SocialOnboardingModule?: { setOnboardingState(state: string): void };
  /**
   * The badge is text, so a count has to be converted first.
   */
  UserNotificationsBadge?: { setBadge(badge: string | null, tab: string): void };
  AccountBadgeBridge?: { syncBadge(): Promise<void> };
  DeveloperSettingsModule?: { isDeveloperSettingsEnabled(): Promise<boolean> };
}

/** What the platform's event emitter needs of a module that sends events. */
export interface HostEventSource {
  /**
   * React Native's `NativeEventEmitter` calls this for each listener it adds, and
   * `removeListeners` with the number it takes away.
   */
  addListener(eventName: string): void;
  removeListeners(count: number): void;
}

/** The host's events: the module that sends each one, and what it carries. */
export interface HostEvents {
  navigationEvent: { source: 'NativeNavigation'; payload: NavigationEvent };
  authenticationEvent: { source: 'AuthenticationEventEmitter'; payload: boolean };
  /**
   * A sign-out such as `{ isAuthenticated: false }` carries no token.
   */
  authenticationStateEvent: {
    source: 'AuthenticationEventEmitter';
    payload: { isAuthenticated: boolean; authToken?: string };
  };
  /**
   * The payload is untyped, so a subscriber has to check it before reading anything from it.
   */
  userProfileEvent: { source: 'UserProfileEventEmitter'; payload: unknown };
  SET_ALL_BOOKMARKS: { source: 'EventBookmarksBridge'; payload: { identifier: string; bookmarks: string[] } };
  followedCreatorsEvent: {
    source: 'FollowOrganizersBridge';
    /**
     * `ids` can be absent, unlike `bookmarks` above, so a subscriber has to handle an event that
     * brings only the identifier.
     */
    payload: { identifier: string; ids?: string[] };
  };
  userFollowedCreatorsEvent: { source: 'UserFollowingCreatorsEventEmitter'; payload: unknown };
  userLocationEvent: { source: 'UserLocationEventEmitter'; payload: unknown };
}

export type HostEventName = keyof HostEvents;
/**
 * Looks the payload up by event name: for 'authenticationEvent' it is a boolean.
 */
export type HostEventPayload<Name extends HostEventName> = HostEvents[Name]['payload'];
