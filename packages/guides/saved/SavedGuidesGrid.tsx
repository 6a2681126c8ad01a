/*
 * Draws the followed guides as a grid and opens a pressed one in its list view. The ids of the
 * shared list go to `useSavedGuides`, whose status chooses between the grid and a failure notice
 * and also drives the time traces. The grid is drawn from `places`, where a guide can be absent,
 * while `guides` goes to `useCachedGuideDetails`.
 */
import {
  isPendingStatus,
  LoadFailure,
  Status,
  useFollowingGuidesList,
  useMixedLinkTo,
} from 'attendee-common';
import { GuideCarouselTestIds } from '../cards/GuideCarouselTestIds';
import { GuidesGrid } from '../cards/GuidesGrid';
import { guideLink } from '../cards/guideLink';
import { useCachedGuideDetails } from '../cards/useCachedGuideDetails';
import { DisplayGuideAdapter } from '../data/model/DisplayGuideAdapter';
import type { Guide } from '../data/model/Guide';
import { trackEvent } from '../telemetry/analytics';
import { guideParams } from '../telemetry/guideParams';
import { HEAP_EVENTS, HEAP_SCREENS } from '../telemetry/heapEvents';
import { useGridTraces } from './useGridTraces';
import { useSavedGuides } from './useSavedGuides';

/** Shows the guides of the shared followed list, which `useFollowingGuideIds` fills. */
export function SavedGuidesGrid() {
  const linkTo = useMixedLinkTo();
  const { guideIds } = useFollowingGuidesList();
  const { guides, places, status, retry } = useSavedGuides(guideIds);
  useGridTraces(isPendingStatus(status));
  useCachedGuideDetails(guides);

  function openGuide(guide: Guide) {
    trackEvent({
      action: HEAP_EVENTS.VIEW_GUIDES_LIST_CLICK,
      params: { ...guideParams(guide), pageArea: HEAP_SCREENS.SAVED_GUIDES_CAROUSEL },
    });
    linkTo(guideLink(guide.guideId, 'List'));
  }

  // This return stands below the hooks, because React needs them to run in the same order at every
  // render.
  if (status === Status.Error) return <LoadFailure onRetry={retry} />;
  // An absent guide is passed on as it is, so that the grid still gets an entry for it and keeps
  // its rows while the guides load.
  return (
    <GuidesGrid
      testID={GuideCarouselTestIds.Saved.Root}
      guides={places.map(guide => guide && DisplayGuideAdapter(guide, guideIds))}
      showFollowStatus={false}
      onSelectGuide={openGuide}
    />
  );
}
