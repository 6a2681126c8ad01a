/*
 * Reads the three experiments behind the variants of the filter panel. Both price experiments are
 * limited to US English locales. The price filter is read without an exposure, which
 * exposeToPriceFilter reports separately.
 */
import { ExperimentsClient, fireAndForget, USER_CURRENT_LOCALE, useExperimentEnabled } from 'attendee-common';
import {
  DISTANCE_SORT_WITH_LABELS_EXPERIMENT,
  PRICE_FILTER_EXPERIMENT,
  PRICE_SORT_EXPERIMENT,
} from '../../config/experiments';

export type FilterExperiments = ReturnType<typeof useFilterExperiments>;

export function useFilterExperiments() {
  return {
    distanceSortExperimentEnabled: useExperimentEnabled(DISTANCE_SORT_WITH_LABELS_EXPERIMENT),
    priceSortExperimentEnabled: useExperimentEnabled(PRICE_SORT_EXPERIMENT, { isEligible: usesDollars() }),
    isPriceFilterExperimentEnabled: useExperimentEnabled(PRICE_FILTER_EXPERIMENT, {
      isEligible: usesDollars(),
      withoutExposure: true,
    }),
  };
}

/** The price section is far down the list, so the exposure counts only once the user has seen it. */
export function exposeToPriceFilter() {
  if (!usesDollars()) return;
  fireAndForget(PRICE_FILTER_EXPERIMENT.key, () =>
    ExperimentsClient.manuallyExposeToExperiment(PRICE_FILTER_EXPERIMENT),
  );
}

/**
 * Goes by language as well as region: en-US counts, while es-US and en-GB don't.
 */
const usesDollars = () => USER_CURRENT_LOCALE.startsWith('en-US');
