import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ReportAdParams } from './feed/reportAd/ReportAdRoutes';
import type { AllVibesParams, EventSectionParams, VibeListParams } from './feed/seeAll/seeAllParams';
import type { FilterRoutes } from './filters/FilterRoutes';

type Params = Record<string, unknown> | undefined;

/** The Discover stack. Parameters that come from a path are texts, whatever type stands here. */
export type DiscoveryRoutes = {
  HomeScreen: undefined;
  FilterModalNavigator: NavigatorScreenParams<FilterRoutes> | undefined;
  ErrorScreen: { retry?: () => void } | undefined;
  ConciergeChatScreen: Params;
  ReportAdScreen: ReportAdParams | undefined;
  EventSectionScreen: EventSectionParams | undefined;
  AllVibesScreen: AllVibesParams | undefined;
  VibeListScreen: VibeListParams | undefined;
  AnnouncementScreen: { isAuthenticated?: boolean } | undefined;
  LocationScreen: { isActiveSearch?: boolean; onDismiss?: () => void } | undefined;
};
