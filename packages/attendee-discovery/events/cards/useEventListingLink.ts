/*
 * Handles a press on an event, from analytics to navigation. The click is logged first, whichever
 * page opens. An externally ticketed ad then goes to its tickets address. Every other event stores
 * the affiliate code in the analytics client and follows the in-app link, which carries the same
 * code and the partial listing.
 */
import {
  AnalyticsObject,
  AnalyticsScreen,
  analyticsClient,
  fireAndForget,
  logEventAction,
  mayOpen,
  openAddress,
  useMixedLinkTo,
  withQuery,
} from 'attendee-common';
import type { DiscoveryEvent } from '../model/DiscoveryEvent';
import { getSignal } from '../model/getSignal';
import { getAffiliateCode, type Surface } from './affiliateCodes';

/** Returns a function that reports the click and opens the event, or an externally ticketed ad's own page. */
export function useEventListingLink(
  { source }: { source?: Surface },
  screen: AnalyticsScreen,
  bucketKey?: string,
  extraMetadata?: Record<string, string>,
) {
  const linkTo = useMixedLinkTo();

  return (event: DiscoveryEvent, isAuthenticated?: boolean) => {
    // Without a source the code is an empty string, which is still logged, stored and put in the
    // link.
    const affiliateCode = source ? getAffiliateCode(source) : '';
    logClick(event, { screen, bucketKey, isAuthenticated, affiliateCode, extraMetadata });

    const ticketsUrl = event.ticketsUrl ?? '';
    // The URL comes from the advertiser. If it isn't a web address, our own event page opens instead.
    if (event.isExternalTicketing && event.id.adId && mayOpen(ticketsUrl)) {
      // Returning here skips both the stored affiliate code and the in-app link.
      fireAndForget('openTicketsUrl', () => openAddress(ticketsUrl));
      return;
    }
    analyticsClient.set(affiliateCode);
    linkTo(withQuery('/event', { id: event.id.organicId, aff: affiliateCode }), event.partialEventListing);
  };
}

interface Click {
  screen: AnalyticsScreen;
  bucketKey?: string;
  isAuthenticated?: boolean;
  affiliateCode: string;
  extraMetadata?: Record<string, string>;
}

/**
 * `affiliateCode` and `extraMetadata` are split off so that they appear only under
 * `customMetadata`, while the rest of the context is spread at the top level. `extraMetadata` is
 * spread last, so a key such as `AffiliateCode` in it would replace the value set here.
 */
function logClick(event: DiscoveryEvent, { affiliateCode, extraMetadata, ...context }: Click) {
  // The screen decides the logged object, and autocomplete also adds `EventClick`. Elsewhere,
  // spreading `false` adds nothing.
  const isAutocomplete = context.screen === AnalyticsScreen.AUTOCOMPLETE;
  logEventAction(
    'Click',
    isAutocomplete ? AnalyticsObject.AUTOCOMPLETE_RESULTS : AnalyticsObject.EVENT_CARD,
    {
      ...context,
      eventMetadata: {
        id: event.eventId,
        title: event.name,
        videoURL: event.video?.url,
        badge: getSignal(event) ?? undefined,
        isPromoted: event.promotedListingMetadata?.is_promoted_event,
        engagementMetadata: event.engagementMetadata,
      },
      customMetadata: {
        AffiliateCode: affiliateCode,
        ...(isAutocomplete && { EventClick: 'true' }),
        ...extraMetadata,
      },
    },
  );
}
