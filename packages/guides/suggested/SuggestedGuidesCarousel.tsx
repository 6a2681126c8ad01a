/*
 * Renders the carousel of suggested guides for one location and reports its use. The coordinates
 * go to the loading hook, whose guides are combined with the followed ids and handed to the shared
 * carousel. A press comes back as a guide, which is tracked first and then opened through its
 * link.
 */
import { type QVLocation, useFollowingGuidesList, useMixedLinkTo } from 'attendee-common';
import { useEffect } from 'react';
import { GuideCarouselTestIds } from '../cards/GuideCarouselTestIds';
import { GuidesCarousel } from '../cards/GuidesCarousel';
import { guideLink } from '../cards/guideLink';
import { useCachedGuideDetails } from '../cards/useCachedGuideDetails';
import { DisplayGuideAdapter } from '../data/model/DisplayGuideAdapter';
import type { Guide } from '../data/model/Guide';
import { trackEvent } from '../telemetry/analytics';
import { guideParams } from '../telemetry/guideParams';
import { HEAP_EVENTS, HEAP_SCREENS } from '../telemetry/heapEvents';
import { traceSuggestedGuidesCarouselView } from '../telemetry/traces';
import { useViewTrace } from '../telemetry/useViewTrace';
import { useSuggestedGuides } from './useSuggestedGuides';

export function SuggestedGuidesCarousel({ location }: { location: QVLocation }) {
  const linkTo = useMixedLinkTo();
  const { guideIds } = useFollowingGuidesList();
  useViewTrace(traceSuggestedGuidesCarouselView);
  const { guides, pending } = useSuggestedGuides(location.coordinates);
  // Loads the details of the listed guides ahead of a press; the tests expect one request for each
  // guide and the result in the common store.
  useCachedGuideDetails(guides);

  // Depends on the identity of `location`, so a caller that passes an equal but new object sends
  // the event again.
  useEffect(() => {
    trackEvent({ action: HEAP_EVENTS.VIEW_SUGGESTED_GUIDES, params: carouselParams(location) });
  }, [location]);

  function openGuide(guide: Guide) {
    trackEvent({
      action: HEAP_EVENTS.VIEW_GUIDE_CLICK,
      params: { ...guideParams(guide), ...carouselParams(location) },
    });
    linkTo(guideLink(guide.guideId));
  }

  return (
    <GuidesCarousel
      testID={GuideCarouselTestIds.Suggested.Root}
      guides={guides.map(DisplayGuideAdapter.curry(guideIds))}
      pending={pending}
      showFollowStatus={false}
      onSelectGuide={openGuide}
    />
  );
}

/**
 * `||` lets an empty slug fall through to the name too: New York sends 'ny--new-york', while
 * London, which has no slug, sends 'London'.
 */
const carouselParams = ({ location_slug, name }: QVLocation) => ({
  pageArea: HEAP_SCREENS.DISCOVERY_GUIDES_CAROUSEL,
  inDiscoveryFeed: 'true',
  searchLocation: location_slug || name,
});
