/*
 * Maps the screen names of the stack to the types of their parameters, so that navigation calls
 * and screen props are checked at compile time.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PrefilledPrompt } from './chat/prompts/prompts';
import type { ReportAdParams } from './feed/reportAd/ReportAdRoutes';
import type { AllVibesParams, EventSectionParams, VibeListParams } from './feed/seeAll/seeAllParams';
import type { FilterRoutes } from './filters/FilterRoutes';

/** The Discover stack. Parameters that come from a path are texts, whatever type stands here. */
export type DiscoveryRoutes = {
  HomeScreen: undefined;
  FilterModalNavigator: NavigatorScreenParams<FilterRoutes> | undefined;
  /**
   * A path cannot carry a function, so retry is present only when code navigates here and passes
   * it.
   */
  ErrorScreen: { retry?: () => void } | undefined;
  ConciergeChatScreen: { prefilledPromptItem?: PrefilledPrompt } | undefined;
  ReportAdScreen: ReportAdParams | undefined;
  EventSectionScreen: EventSectionParams | undefined;
  AllVibesScreen: AllVibesParams | undefined;
  VibeListScreen: VibeListParams | undefined;
  /**
   * The flag is a boolean from navigate but text from a path; the screen compares its string form
   * with 'true' to accept both.
   */
  AnnouncementScreen: { isAuthenticated?: boolean } | undefined;
  LocationScreen: { isActiveSearch?: boolean; onDismiss?: () => void } | undefined;
};
