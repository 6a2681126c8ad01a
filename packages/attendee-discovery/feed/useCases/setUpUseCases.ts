/*
 * Fills the use case store at the start. After a successful fetch a guest gets the tabs switched
 * off, while a signed-in user gets the variant id and is reported to the experiment. A failed
 * fetch leaves a single For You tab and the tabs off.
 */
import { ExperimentsClient, fireAndForget, Logger } from 'attendee-common';
import { USE_CASES_EXPERIMENT } from '../../config/experiments';
import { fetchUseCases } from '../../data/feed/fetchUseCases';
import { RecommendationType } from '../model/RecommendationType';
import type { UseCaseLists } from '../model/UseCaseItem';
import type { UseCasesStore } from './UseCasesStore';

const VARIANT_ID = 8;

/** Loads the tabs and turns them off for a guest. A later sign-in does not turn them on. Never rejects. */
export async function setUpUseCases(store: UseCasesStore, isAuthenticated: boolean) {
  try {
    store.handleSetUseCases((await fetchUseCases()).useCases);
  } catch (error) {
    Logger.log('Error setting up use cases:', error);
    store.handleSetUseCases(FALLBACK);
    return store.handleSetUseCasesEnabled(false);
  }
  if (!isAuthenticated) return store.handleSetUseCasesEnabled(false);
  // Nothing here sets useCasesEnabled to true for a signed-in user, so it keeps the value it had.
  store.handleSetuseCaseVariantId(VARIANT_ID);
  fireAndForget('manuallyExposeToExperiment', () =>
    ExperimentsClient.manuallyExposeToExperiment(USE_CASES_EXPERIMENT),
  );
}

const FALLBACK: UseCaseLists = {
  [RecommendationType.USE_CASE_FOR_YOU]: [
    { rec_type: RecommendationType.USE_CASE_FOR_YOU, displayName: 'For You', icon: 'for-you' },
  ],
};
