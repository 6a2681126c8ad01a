/*
 * Reports what happens in the chat to two services, each with its own names for the same event.
 * The exported functions pick the names and details, and one shared function sends them, first to
 * the experiment service and then to the analytics service. Nothing is returned or awaited, so
 * callers can report in the middle of their work.
 */
import {
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  ExperimentsClient,
  fireAndForget,
  getStatsigMetadata,
} from 'attendee-common';
import { NLSEARCH_EXPERIMENT } from '../config/experiments';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS, HEAP_SCREENS } from '../telemetry/heapEvents';

const { CHAT_ENTRY, CHAT_MODAL } = AnalyticsArea;
const { CLICK, VIEW } = AnalyticsAction;

/**
 * The area is the entry, since the prompt is pressed in the feed before the chat is open.
 */
export const trackPromptClick = (prompt: string, isAuthenticated: boolean) =>
  track(
    { area: CHAT_ENTRY, action: CLICK, object: AnalyticsObject.CHAT_PROMPT },
    { action: HEAP_EVENTS.CHAT_PROMPT_CLICK, category: HEAP_CATEGORIES.HOME_FEED },
    { ChatPrompt: prompt },
    isAuthenticated,
  );

export const trackQuery = (prompt: string, isAuthenticated: boolean) =>
  track(
    { area: CHAT_MODAL, action: CLICK, object: AnalyticsObject.SEND_QUERY },
    { action: HEAP_EVENTS.CHAT_SEND_QUERY, category: HEAP_SCREENS.CHAT_MODAL },
    { ChatPrompt: prompt },
    isAuthenticated,
  );

/**
 * Takes the number of events found, not of those shown at first, and 0 is reported too. Details
 * hold only strings, so 7 becomes '7'.
 */
export const trackResults = (prompt: string, numberOfEvents: number, isAuthenticated: boolean) =>
  track(
    { area: CHAT_MODAL, action: VIEW, object: AnalyticsObject.SEARCH_RESULTS },
    { action: HEAP_EVENTS.CHAT_RESULTS_VIEWED, category: HEAP_SCREENS.CHAT_MODAL },
    { ChatPrompt: prompt, NumberOfEvents: String(numberOfEvents) },
    isAuthenticated,
  );

export const trackViewAll = (prompt: string, isAuthenticated: boolean) =>
  track(
    { area: CHAT_MODAL, action: CLICK, object: AnalyticsObject.VIEW_MORE },
    { action: HEAP_EVENTS.CHAT_VIEW_ALL, category: HEAP_SCREENS.CHAT_MODAL },
    { ChatPrompt: prompt },
    isAuthenticated,
  );

/** Tells the experiment service and then the analytics service. */
function track(
  experimentEvent: { area: AnalyticsArea; action: AnalyticsAction; object: AnalyticsObject },
  heapEvent: { action: string; category: string },
  details: Record<string, string>,
  isAuthenticated: boolean,
) {
  const { area, action, object } = experimentEvent;
  const metadata = getStatsigMetadata({
    screen: AnalyticsScreen.CHAT_MODAL,
    isAuthenticated,
    customMetadata: details,
  });
  fireAndForget(object, () =>
    ExperimentsClient.logEvent(AnalyticsCategory.ALL, area, action, object, metadata, [NLSEARCH_EXPERIMENT]),
  );
  // The sign-in state is added here as a string because the details don't hold it; the experiment
  // service gets it through the metadata.
  trackEvent({ ...heapEvent, params: { ...details, isAuthenticated: String(isAuthenticated) } });
}
