/*
 * Reports a view of the results or the feed to two trackers once the state behind it has stood
 * still for 100 ms in view. That state is serialised into one string, the effect's only
 * dependency, so a changed value restarts the timer while a new object with equal contents does
 * not. The report itself is built when the timer fires, from the values of the latest render.
 */
import { getStatsigMetadata, useIsInView } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { getBucketKeyFromSearchKey } from '../../feed/buckets/cityBrowseSearch';
import { useUseCaseParams } from '../../feed/useCases/UseCasesProvider';
import { useDeepLink } from '../../search/state/DeepLinkContext';
import { useSearchContext } from '../../search/state/SearchProvider';
import { logActionEvent, trackScreenView } from '../../telemetry/analytics';
import { HEAP_SCREENS } from '../../telemetry/heapEvents';

/** Changes come in bursts, at start above all; only the last of a burst is a screen that the user saw. */
const SETTLE_MS = 100;

export function useScreenViews(showsResults: boolean, isAuthenticated: boolean | undefined) {
  const { isSearchResults, aff } = useDeepLink();
  const { searchKey } = useSearchContext().cityBrowseSearchState;
  const useCaseParams = useUseCaseParams();
  const isInView = useIsInView(Platform.OS !== 'ios');

  const send = useEffectEvent(() => {
    const countsAsResults = isSearchResults === true || showsResults;
    const screen = countsAsResults ? HEAP_SCREENS.SEARCH_RESULTS : HEAP_SCREENS.FEED;
    const bucketKey = countsAsResults ? getBucketKeyFromSearchKey(searchKey) : undefined;
    const params = {
      ...useCaseParams,
      ...(aff && { orderAffiliateCode: aff }),
      ...(bucketKey && { label: `SeeAll - ${bucketKey}` }),
    };
    trackScreenView({ screen, params: Object.keys(params).length > 0 ? params : undefined });
    logActionEvent(
      `ScreenView ${screen}`,
      getStatsigMetadata({ screen, isAuthenticated, customMetadata: params }),
    );
  });

  // False while out of view, so leaving cancels a pending report and coming back sends one again,
  // even with equal values. Whatever else `send` comes to read belongs in this list too, or its
  // changes go unreported.
  const visibleScreen =
    isInView &&
    JSON.stringify([showsResults, isSearchResults, aff, searchKey, isAuthenticated, useCaseParams]);
  useEffect(() => {
    if (!visibleScreen) return;
    const timer = setTimeout(() => send(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [visibleScreen]);
}
