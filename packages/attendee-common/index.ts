// Loaded at start, whichever root is mounted: one user's entries must never reach the next.
import './storage/storage';
import './account/closeToastsAtSignOut';

export {
  AccountChangedError,
  claimDataOf,
  currentSession,
  followAccount,
  lookUpUserId,
  onSessionChange,
  onUserGone,
  onUserLeft,
  whileSameAccount,
} from './account/accountScope';
export { createAccountQueryClient } from './account/createAccountQueryClient';
export { isAwaited } from './account/nextAccount';
export { useAccount } from './account/useAccount';
export { useAccountInfiniteQuery } from './account/useAccountInfiniteQuery';
export { useAccountMutation } from './account/useAccountMutation';
export { accountQueryClient, useAccountQuery } from './account/useAccountQuery';
export { useRefreshQueriesOnReturn } from './account/useRefreshQueriesOnReturn';
export { useSession } from './account/useSession';
export { AnalyticsClient, type AnalyticsEvent } from './analytics/AnalyticsClient';
export {
  type AnalyticsEventMetadata,
  getAnalyticsMetadata,
  getHeapMetadata,
  getStatsigMetadata,
  type TrackEventBaseVars,
  TrackingClient,
} from './analytics/getAnalyticsMetadata';
export { getDeviceType } from './analytics/getDeviceType';
export { getPlatformLabel } from './analytics/getPlatformLabel';
export { CATEGORY, HEAP_EVENTS } from './analytics/heapEvents';
export { Qualtrics } from './analytics/Qualtrics';
export { analyticsClient, trackEvent, trackScreenView } from './analytics/trackEvent';
export { logEventAction } from './analytics/trackEventAction';
export { default as contactsSyncAnimation } from './assets/contactsSyncAnimation.json';
export { OrganizerAvatar } from './assets/OrganizerAvatar';
export { packagedPicture } from './assets/packagedPicture';
export { LandscapePlaceholderImageAsset, SquarePlaceholderImageAsset } from './assets/placeholderImages';
export { SomethingWentWrong } from './assets/SomethingWentWrong';
export { VerificationBadge } from './assets/VerificationBadge';
export { Authentication } from './authentication/Authentication';
export {
  AuthenticationContext,
  AuthenticationProvider,
  type AuthState,
  useAuthenticationState,
  useLogout,
} from './authentication/AuthenticationProvider';
export { useAuth } from './authentication/useAuth';
export { commonDataStore, useCommonData, useCommonDataStore } from './commonDataStore/useCommonDataStore';
export {
  AdsEngagementClient,
  EngagementAction,
  EngagementClient,
} from './components/adEngagement/EngagementClient';
export type { EngagementMetadata } from './components/adEngagement/EngagementMetadata';
export {
  EngagementInterfaceContext,
  EngagementRetrivalContext,
  EngagementSubInterfaceContext,
  getRetrivalContext,
  type RetrivalContext,
} from './components/adEngagement/engagementScope';
export { HiddenEventsProvider, useHiddenEvents } from './components/adEngagement/HiddenEventsProvider';
export { ImpressionAreaView, ImpressionCoverContext } from './components/adEngagement/ImpressionAreaView';
export { ImpressionableView } from './components/adEngagement/ImpressionableView';
export {
  getEngagementMetadata,
  includeEngagementMetadata,
} from './components/adEngagement/includeEngagementMetadata';
export { PromotedTag } from './components/adEngagement/PromotedTag';
export {
  getAppFromPlatform,
  PromotedInterface,
  PromotedSearchSubInterface,
} from './components/adEngagement/promotedListings';
export { useSendEngagement } from './components/adEngagement/useSendEngagement';
export { Badge } from './components/badges/Badge';
export { BadgeType } from './components/badges/BadgeType';
export { type BadgeData, convertBadgeData } from './components/badges/convertBadgeData';
export { DiscountBadge } from './components/badges/DiscountBadge';
export { type DiscountBadgeData, DiscountBadgeType } from './components/badges/DiscountBadgeType';
export { NewBadge } from './components/badges/NewBadge';
export { FixedFooter } from './components/bottomToast/FixedFooter';
export { StatusToast } from './components/bottomToast/StatusToast';
export { useBottomToast } from './components/bottomToast/useBottomToast';
export type { DayRange } from './components/calendar/DayRange';
export { RangeCalendar } from './components/calendar/RangeCalendar';
export { CarouselActions } from './components/carousel/CarouselActions';
export { CarouselView } from './components/carousel/CarouselView';
export { ErrorScreen } from './components/errorScreen/ErrorScreen';
export { FailurePicture } from './components/errorScreen/FailurePicture';
export { LoadFailure } from './components/errorScreen/LoadFailure';
export { useFailureAnnouncement, useFailureTitle } from './components/errorScreen/useFailureTitle';
export { EventBookmarkButton } from './components/eventBookmarks/EventBookmarkButton';
export { EventBookmarks, SET_ALL_BOOKMARKS } from './components/eventBookmarks/EventBookmarks';
export {
  EventBookmarksContext,
  EventBookmarksProvider,
  useEventBookmark,
  useEventBookmarks,
} from './components/eventBookmarks/EventBookmarksProvider';
export { savedEventExpansions } from './components/eventBookmarks/savedEventExpansions';
export { useShowToast } from './components/eventBookmarks/useShowToast';
export type { EventCardProps } from './components/eventCards/EventCardProps';
export { SharedFullEventCard } from './components/eventCards/SharedFullEventCard';
export { SharedSmallEventCard } from './components/eventCards/SharedSmallEventCard';
export { SmallCard } from './components/eventCards/SmallCard';
export { SmallLightweightEventCard } from './components/eventCards/SmallLightweightEventCard';
export { useAdEngagement } from './components/eventCards/useAdEngagement';
export { VideoStatus } from './components/eventCards/VideoStatus';
export { addQueryParams } from './components/eventShare/addQueryParams';
export { onShareHandler } from './components/eventShare/onShareHandler';
export { shareEvent } from './components/eventShare/shareEvent';
export { FavoriteButton } from './components/favoriteButton/FavoriteButton';
export { FlowAlert } from './components/flowKit/FlowAlert';
export { FlowBadLink } from './components/flowKit/FlowBadLink';
export { FlowCheck } from './components/flowKit/FlowCheck';
export { FlowColumn } from './components/flowKit/FlowColumn';
export { FlowDivider } from './components/flowKit/FlowDivider';
export { FlowErrorScreen } from './components/flowKit/FlowErrorScreen';
export { FlowLoadingScreen } from './components/flowKit/FlowLoadingScreen';
export { FlowNavigationBar } from './components/flowKit/FlowNavigationBar';
export { FlowNavigationButton } from './components/flowKit/FlowNavigationButton';
export { FlowRadioButton } from './components/flowKit/FlowRadioButton';
export { FlowSafeAreaView } from './components/flowKit/FlowSafeAreaView';
export { FlowTitle } from './components/flowKit/FlowTitle';
export { Spacer } from './components/flowKit/Spacer';
export { useSelectionAnimation } from './components/flowKit/useSelectionAnimation';
export { GradientBackgroundText } from './components/gradients/GradientBackgroundText';
export { LinearGradient } from './components/gradients/LinearGradient';
export { processLinearGradientColors } from './components/gradients/processLinearGradientColors';
export type { FocalPoint } from './components/images/cropAround';
export { FallbackImage } from './components/images/FallbackImage';
export { getRandomPlaceholderImage } from './components/images/getRandomPlaceholderImage';
export { ImageDisplayStyle } from './components/images/ImageDisplayStyle';
export { ImageWithBackground } from './components/images/ImageWithBackground';
export { ImageWithFallback } from './components/images/ImageWithFallback';
export { ImageWithFocalPoint } from './components/images/ImageWithFocalPoint';
export { SquarePicture } from './components/images/SquarePicture';
export {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  isAtTop,
  type ListRenderItemInfo,
} from './components/lists/FlashList';
export { type CellProps, type MeasurableCell, MeasuredCell } from './components/lists/MeasuredCell';
export { withDistinctKeys } from './components/lists/withDistinctKeys';
export { LoadingArea } from './components/loading/LoadingArea';
export { LoadingSpinner } from './components/loading/LoadingSpinner';
export { SheetCloseButton } from './components/sheets/SheetCloseButton';
export { SheetHeader } from './components/sheets/SheetHeader';
export { TabPager } from './components/tabPager/TabPager';
export { NothingFound } from './components/texts/NothingFound';
export { useLineLimit } from './components/texts/useLineLimit';
export { LONG_WORD_WIDTH, useWrappingTexts } from './components/texts/useWrappingTexts';
export { PageTitle } from './components/topNavBar/PageTitle';
export { ScrollShadow } from './components/topNavBar/ScrollShadow';
export { ScrollViewWithTopNavBar } from './components/topNavBar/ScrollViewWithTopNavBar';
export { TOP_BAR_HEIGHT, TopNavBar } from './components/topNavBar/TopNavBar';
export { TopNavBarIcon } from './components/topNavBar/TopNavBarIcon';
export { FirstScreenBackContext } from './components/topNavBar/useStack';
export { getDotWindow } from './components/video/getDotWindow';
export { MuteProvider, useMute } from './components/video/MuteProvider';
export { PaginationDots } from './components/video/PaginationDots';
export { VideoItem } from './components/video/VideoItem';
export { useVideoPause, VideoPauseProvider } from './components/video/VideoPauseProvider';
export { type VideoPlayer, VideoView } from './components/video/VideoView';
export { WebView, type WebViewProps } from './components/webView/WebView';
export { phoneTimeZone, USER_CURRENT_LOCALE } from './dates/deviceValues';
export { formatEventDateTime } from './dates/formatEventDateTime';
export { formatPattern } from './dates/formatPattern';
export {
  formatDateAndTimeToUtc,
  readDate,
  readWallClock,
  toDay,
  toWallClock,
} from './dates/instants';
export { isOutdated } from './dates/isOutdated';
export { capitalize, formatLocalDate, formatLocalTime } from './dates/localeTexts';
export { usePhoneTimeZone } from './dates/usePhoneTimeZone';
export { useToday } from './dates/useToday';
export { wallClock } from './dates/wallClock';
export { AreaMap } from './device/AreaMap';
export { appendFile } from './device/appendFile';
export { deviceInfo } from './device/deviceInfo';
export { imagePicker, type PickedImage, type PickedImages } from './device/imagePicker';
export { LottiePlayer } from './device/LottiePlayer';
export { locales } from './device/locales';
export { mailApps } from './device/mailApps';
export { type MapApp, mapLinks } from './device/mapLinks';
export { type NetworkStatus, network } from './device/network';
export { type Permission, type PermissionStatus, permissions } from './device/permissions';
export { type Position, position } from './device/position';
export { type ShareContent, shareSheet } from './device/shareSheet';
export type { SimulatedDevice } from './device/simulatedDevice';
export { surveys } from './device/surveys';
export { useIsOffline } from './device/useIsOffline';
export { useNetworkStatus } from './device/useNetworkStatus';
export { networkIsAwake, onUserReturn } from './device/userReturn';
export { viewCapture } from './device/viewCapture';
export {
  DevTrackerClient,
  FeatureResolution,
  type LogActionInfo,
  type TraceInfo,
  type ViewInfo,
} from './devTracker/DevTrackerClient';
export { fireAndForget } from './devTracker/fireAndForget';
export { TraceInfoVariableType } from './devTracker/TraceInfoVariableType';
export { EnvironmentModule } from './environment/EnvironmentModule';
export { getRegionalWebHost } from './environment/getRegionalWebHost';
export { hostForEnvironment } from './environment/hostForEnvironment';
export { answerInTime } from './experiments/answerInTime';
export { type ExperimentDefinition, ExperimentsClient } from './experiments/ExperimentsClient';
export { getFeatureFlag, getFeatureFlagWithAttributes } from './experiments/featureFlags';
export { isExperimentEnabled } from './experiments/isExperimentEnabled';
export {
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
} from './experiments/taxonomy';
export { useExperimentEnabled, useExperimentValue } from './experiments/useExperiment';
export { useFeatureFlag } from './experiments/useFeatureFlag';
export { AppFeatureModule, type FeatureRootProps } from './featureModule/AppFeatureModule';
export type { EventFriend } from './features/eventFriends/EventFriend';
export { EventFriendsBulkProvider } from './features/eventFriends/EventFriendsBulkProvider';
export { EventFriendsProvider, useEventFriendsContext } from './features/eventFriends/EventFriendsProvider';
export { FriendsAttendingEventList } from './features/eventFriends/FriendsAttendingEventList';
export { FriendsAttendingEventSummary } from './features/eventFriends/FriendsAttendingEventSummary';
export { getSocialGraphBaseUrl, socialGraphService } from './features/eventFriends/socialGraphService';
export { ContactsPermissionsSheet } from './features/findFriends/ContactsPermissionsSheet';
export { FriendsGoingProvider, useFriendsGoingContext } from './features/findFriends/FriendsGoingProvider';
export { OnboardingImage } from './features/findFriends/OnboardingImage';
export { SeeIfFriendsAreGoing } from './features/findFriends/SeeIfFriendsAreGoing';
export { useContactSyncToast } from './features/findFriends/useContactSyncToast';
export { FollowOrganizerButton } from './features/followOrganizers/FollowOrganizerButton';
export { type FollowedOrganizersEvent, FollowOrganizers } from './features/followOrganizers/FollowOrganizers';
export {
  FollowOrganizersContext,
  FollowOrganizersProvider,
  useFollowedOrganizers,
} from './features/followOrganizers/FollowOrganizersProvider';
export { followedOrganizers, saveFollow } from './features/followOrganizers/saveFollow';
export { UserFollowedCreatorsModule } from './features/followOrganizers/UserFollowedCreatorsModule';
export { type FollowAction, useFollowPress } from './features/followOrganizers/useFollowPress';
export { FollowOrganizerReminderSheet } from './features/followReminder/FollowOrganizerReminderSheet';
export {
  hasUserSeenFollowOrganizerReminder,
  setFollowOrganizerReminderSeen,
} from './features/followReminder/seenReminders';
export { useFollowOrganizerReminderActions } from './features/followReminder/useFollowOrganizerReminderActions';
export { useFollowOrganizerReminderData } from './features/followReminder/useFollowOrganizerReminderData';
export { useFollowOrganizerToast } from './features/followReminder/useFollowOrganizerToast';
export { LOCATION_PICK_METHOD_PARAMS } from './features/location/locationAnalytics';
export { fetchPlaceFromGeoHierarchyByCoordinates } from './features/location/places/geoHierarchy';
export {
  getApiKey,
  getAutocompletedLocations,
  type Prediction,
} from './features/location/places/getAutocompletedLocations';
export { placeFromGooglePlaceId } from './features/location/places/placeFromGooglePlaceId';
export { POPULAR_CITIES } from './features/location/places/popularCities';
export { findCurrentLocation } from './features/location/position/findCurrentLocation';
export { getLocationCoordinates, takePositionFix } from './features/location/position/getLocationCoordinates';
export { requestLocationPermission } from './features/location/position/requestLocationPermission';
export { LocationType, type QVLocation } from './features/location/QVLocation';
export { readLocation } from './features/location/readLocation';
export { LocationReminder } from './features/location/reminder/LocationReminder';
export { cutAround } from './features/location/search/formatSearchText';
export { PlaceNotFound } from './features/location/search/PlaceNotFound';
export { PlaceSearch } from './features/location/search/PlaceSearch';
export { setSelectedLocation } from './features/location/setSelectedLocation';
export { UserLocation } from './features/location/UserLocation';
export { NotificationReminderBottomSheet } from './features/notificationReminder/NotificationReminderBottomSheet';
export { requestPushNotifications } from './features/notificationReminder/requestPushNotifications';
export { hasUserSkippedNotifications } from './features/notificationReminder/skippedNotifications';
export { askQualityService } from './features/organizerQuality/askQualityService';
export { readQualitySignals, toHostingTime } from './features/organizerQuality/qualitySignals';
export {
  getOrganizerRecommendations,
  type OrganizerRecommendation,
} from './features/organizerRecommendations/getOrganizerRecommendations';
export { internalOrganizerId } from './features/organizerRecommendations/internalOrganizerId';
export { ReminderSheet } from './features/reminderSheet/ReminderSheet';
export { useFollowingGuidesList } from './guides/useFollowingGuidesList';
export type { PlatformParams } from './host';
export { HTTPClient } from './httpClient/HTTPClient';
export { ChangeShield, ShieldedItem } from './interaction/ChangeShield';
export { useContentMoved } from './interaction/useContentMoved';
export { useLatest } from './interaction/useLatest';
export { useOneAtATime } from './interaction/useOneAtATime';
export { PRESS_PAUSE, usePressGuard } from './interaction/usePressGuard';
export { Listeners } from './listeners/Listeners';
export { isFinalStatus, isPendingStatus, Status } from './loadStatus/Status';
export { Logger } from './logger/Logger';
export { logLine } from './logger/logLine';
export { currencySign, currencySymbol } from './money/currencySign';
export { formatMajorUnits, formatMoney } from './money/formatMoney';
export { IdentifierContext } from './navigation/IdentifierContext';
export { keepScreensInPlace } from './navigation/keepScreensInPlace';
export { MixedNavigationContainer } from './navigation/MixedNavigationContainer';
export { NativeNavigation } from './navigation/NativeNavigation';
export { onFrontChange } from './navigation/onFrontChange';
export { SWIPE_BACK_FROM_EDGE } from './navigation/SWIPE_BACK_FROM_EDGE';
export { type Linking, stateFromPath } from './navigation/stateFromPath';
export { useBackWithinScreen } from './navigation/useBackWithinScreen';
export { useCloseScreen } from './navigation/useCloseScreen';
export { useContainerFocus } from './navigation/useContainerFocus';
export { useDiscoverTabTapEffect } from './navigation/useDiscoverTabTapEffect';
export { useGoBackOrClose } from './navigation/useGoBackOrClose';
export { useIsCurrentScreen } from './navigation/useIsCurrentScreen';
export { useIsInView } from './navigation/useIsInView';
export { useMixedFocusEffect } from './navigation/useMixedFocusEffect';
export { useMixedLinkTo } from './navigation/useMixedLinkTo';
export { useRetryOnReturn } from './navigation/useRetryOnReturn';
export { useReturnToFirstScreen } from './navigation/useReturnToFirstScreen';
export { useStableCallback } from './navigation/useStableCallback';
export { useUserReturn } from './navigation/useUserReturn';
export { useViewFocusEffect } from './navigation/useViewFocusEffect';
export { readEach, readFurther } from './outsideData/readEach';
export {
  asBoolean,
  asList,
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  required,
  type Unchecked,
} from './outsideData/readers';
export { listOf, recordOf } from './outsideData/recordOf';
export { uniqueById } from './outsideData/uniqueById';
export { color } from './palette/color';
export { font } from './palette/font';
export { sizing } from './palette/sizing';
export { confirmWrite } from './requests/confirmWrite';
export {
  createServiceClient,
  JSON_CONTENT_TYPE,
  type ServiceClient,
  type ServiceRequest,
} from './requests/createServiceClient';
export { type QueryParams, withQuery } from './requests/encodeQuery';
export { fetchJson } from './requests/fetchJson';
export { fetchPages, type Page } from './requests/fetchPages';
export { mayOpen, openAddress } from './requests/openAddress';
export { pathSegment } from './requests/pathSegment';
export { platformAnswer, platformApi } from './requests/platformApi';
export { isOutcomeUnknown, RequestError, statusOf } from './requests/RequestError';
export { sendRead } from './requests/sendRead';
export { tellOffline } from './requests/tellOffline';
export { LOCAL_STORAGE_FLAGS } from './storage/LOCAL_STORAGE_FLAGS';
export { storage } from './storage/storage';
export {
  createTelemetry,
  type LogAttributes,
  type RequestTrace,
  type ScreenView,
  type Telemetry,
} from './telemetry/createTelemetry';
export {
  DevViewTracingContext,
  DevViewTracingProvider,
  useDevViewTracingContext,
} from './telemetry/DevViewTracingProvider';
export { useDevTracing } from './telemetry/useDevTracing';
export { useRegisterScreenTTI } from './telemetry/useRegisterScreenTTI';
export { useViewTracing } from './telemetry/useViewTracing';
export { pause } from './timeLimits/pause';
export { startTimeLimit } from './timeLimits/startTimeLimit';
export { timeLimits } from './timeLimits/timeLimits';
export { useOverdue } from './timeLimits/useOverdue';
export { abortInTime, TimeoutError, withTimeLimit } from './timeLimits/withTimeLimit';
export { getDeviceLocale } from './translations/getDeviceLocale';
export { getTextLocale } from './translations/getTextLocale';
export { initI18n } from './translations/initI18n';
export { setLocale } from './translations/setLocale';
export { translationClient } from './translations/TranslationClient';
export { t } from './translations/t';
export { type ScreenText, useT } from './translations/useT';
export { overrideUserAgent } from './userAgent/overrideUserAgent';
export { fetchPrivateProfile } from './userProfile/fetchPrivateProfile';
export { UserProfileModule } from './userProfile/UserProfileModule';
