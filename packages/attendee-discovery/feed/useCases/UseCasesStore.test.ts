/*
 * Checks how the store picks its tabs and what it remembers for each of them. Most tests start
 * from a store filled by fetchUseCases, call its handlers and read the outcome with getState. They
 * lean on the fetched lists: social has a list of tabs of its own, while party is only a tab
 * within that list.
 */
import { fetchUseCases } from '../../data/feed/fetchUseCases';
import { getFeedSectionProps } from '../model/FeedSection';
import { RecommendationType } from '../model/RecommendationType';
import { UseCasesStore } from './UseCasesStore';

const { USE_CASE_FOR_YOU: FOR_YOU, USE_CASE_SOCIAL_V2: SOCIAL, USE_CASE_PARTY: PARTY } = RecommendationType;

async function createStore() {
  const store = new UseCasesStore();
  store.handleSetUseCases((await fetchUseCases()).useCases);
  return store;
}

// Party counts only while its tab is shown: after social it is tab 1 of the social list, but
// chosen first it falls back to For You and leaves the changed flag false.
it.each([
  { choices: [SOCIAL], first: 'All Social', active: 'All Social', index: 0, changed: true },
  { choices: [SOCIAL, PARTY], first: 'All Social', active: 'Party', index: 1, changed: true },
  { choices: [SOCIAL, PARTY, FOR_YOU], first: 'For You', active: 'For You', index: 0, changed: true },
  { choices: [PARTY], first: 'For You', active: 'For You', index: 0, changed: false },
])('shows $active after choosing $choices', async ({ choices, first, active, index, changed }) => {
  const store = await createStore();
  for (const choice of choices) store.handleSetActiveUseCase(choice);

  const state = store.getState();
  expect(state.activeUseCasesList[0]?.displayName).toBe(first);
  expect(state.activeUseCasesList.filter(tab => tab.active)).toMatchObject([
    { displayName: active, rec_type: state.activeUseCase },
  ]);
  expect(state).toMatchObject({ activeUseCaseIndex: index, useCasesListChanged: changed });
});

it('has no tabs to choose from before the lists are there', () => {
  const store = new UseCasesStore();
  store.handleSetActiveUseCase(FOR_YOU);
  expect(store.getState()).toMatchObject({ activeUseCasesList: [], activeUseCaseIndex: -1 });
});

it("replaces a sub-tab's feed by an empty one, but not a top-level tab's", async () => {
  const store = await createStore();
  const feed = [getFeedSectionProps({ key: 'all_top_recs' })];
  // The first pass records a feed for both tabs, so the second can show which of them an empty one
  // overwrites.
  for (const sections of [feed, []]) {
    store.handleSetSeenFeeds(SOCIAL, sections);
    store.handleSetSeenFeeds(PARTY, sections);
  }
  expect(store.getState().seenFeeds).toEqual({ [SOCIAL]: feed, [PARTY]: [] });
});

it('never lowers a recorded depth', async () => {
  const store = await createStore();
  for (const depth of [20, 40, 20]) store.handleSetLastTrackedScrollPercentage(depth, PARTY);
  expect(store.getState().lastTrackedScrollPercentage).toEqual({ [PARTY]: 40 });
});
