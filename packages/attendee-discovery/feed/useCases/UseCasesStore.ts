/*
 * Holds which feed tabs are shown and chosen, along with the feeds, fetch times and scroll depths
 * recorded under each tab's key. Lists arrive through handleSetUseCases, which starts at For You;
 * later choices go through choose, which derives the list, its active flags and the index together
 * so that they agree. A fetched feed is stored with its time, and the two are read apart:
 * getSeenFeed for the content, isFeedOutdated for the age. Each change is a partial update, so
 * fields it does not name keep their values.
 */
import { isOutdated } from 'attendee-common';
import { Store } from '../../data/Store';
import type { FeedSection } from '../model/FeedSection';
import { RecommendationType } from '../model/RecommendationType';
import type { UseCaseItem, UseCaseLists } from '../model/UseCaseItem';

const FOR_YOU = RecommendationType.USE_CASE_FOR_YOU;

export interface UseCasesState {
  useCases: UseCaseLists;
  activeUseCase: string;
  /** The tabs that the strip shows. */
  activeUseCasesList: readonly UseCaseItem[];
  /**
   * Is -1 when choose finds no tab for the use case, as with an empty list.
   */
  activeUseCaseIndex: number;
  /** Undefined until the experiment is known. */
  useCasesEnabled: boolean | undefined;
  useCaseVariantId: number;
  /** A tab was chosen and its feed has not been requested yet. */
  useCasesListChanged: boolean;
  firstScroll: Readonly<Record<string, boolean>>;
  lastTrackedScrollPercentage: Readonly<Record<string, number>>;
  /** Each tab's last feed, so that returning to a tab needs no request. */
  seenFeeds: Readonly<Record<string, FeedSection[]>>;
  fetchedAt: Readonly<Record<string, number>>;
}

/** The feed's tabs, the chosen one, and what is remembered for each. */
export class UseCasesStore extends Store<UseCasesState> {
  constructor() {
    super({
      useCases: {},
      activeUseCase: FOR_YOU,
      activeUseCasesList: [],
      activeUseCaseIndex: 0,
      useCasesEnabled: undefined,
      useCaseVariantId: 0,
      useCasesListChanged: false,
      firstScroll: {},
      lastTrackedScrollPercentage: {},
      seenFeeds: {},
      fetchedAt: {},
    });
  }

  handleSetUseCases = (useCases: UseCaseLists) =>
    this.update({ useCases, ...choose(FOR_YOU, useCases[FOR_YOU]) });

  /** A theme shows its own list of tabs, a sub-tab stays in the current list, anything else is "For You". */
  handleSetActiveUseCase = (useCase: string) => {
    const { useCases, activeUseCasesList } = this.state;
    const isShownTab = activeUseCasesList.some(tab => tab.rec_type === useCase);
    // An own list wins over the shown one. Choosing social opens social's list; party has none, so
    // it stays in the list that shows it. Without such a tab the choice ends at For You, with
    // useCasesListChanged left as it was.
    const list = useCases[useCase] ?? (isShownTab ? activeUseCasesList : undefined);
    this.update(
      list ? { ...choose(useCase, list), useCasesListChanged: true } : choose(FOR_YOU, useCases[FOR_YOU]),
    );
  };

  handleSetActiveUseCasesList = (useCase: string = FOR_YOU) =>
    this.update({ activeUseCasesList: choose(useCase, this.state.useCases[useCase]).activeUseCasesList });

  handleSetActiveUseCaseIndex = (activeUseCaseIndex: number) =>
    this.update({
      activeUseCaseIndex,
      activeUseCasesList: this.state.activeUseCasesList.map((tab, index) => ({
        ...tab,
        active: index === activeUseCaseIndex,
      })),
    });

  handleSetUseCasesEnabled = (useCasesEnabled: boolean) => this.update({ useCasesEnabled });

  handleSetuseCaseVariantId = (useCaseVariantId: number) => this.update({ useCaseVariantId });

  handleSetUseCasesListChanged = (useCasesListChanged: boolean) => this.update({ useCasesListChanged });

  handleSetFirstScroll = (useCase: string) =>
    this.update({ firstScroll: { ...this.state.firstScroll, [useCase]: true } });

  handleSetLastTrackedScrollPercentage = (depth: number, useCase: string) => {
    const depths = this.state.lastTrackedScrollPercentage;
    this.update({
      lastTrackedScrollPercentage: { ...depths, [useCase]: Math.max(depth, depths[useCase] ?? 0) },
    });
  };

  handleSetSeenFeeds = (useCase: string, sections: FeedSection[]) => {
    const isTopLevel = this.state.useCases[FOR_YOU]?.some(tab => tab.rec_type === useCase);
    // An empty result does not wipe what a top-level tab already has. Before the lists are there
    // no tab counts as top-level, so an empty feed is then stored.
    if (isTopLevel && sections.length === 0) return;
    this.update({ seenFeeds: { ...this.state.seenFeeds, [useCase]: sections } });
  };

  handleFetchedFeed = (useCase: string, sections: FeedSection[]) => {
    this.handleSetSeenFeeds(useCase, sections);
    // The time is set even when an empty feed was just ignored, so the kept feed counts as fetched
    // now.
    this.update({ fetchedAt: { ...this.state.fetchedAt, [useCase]: Date.now() } });
  };

  /** The feeds stay in reach until new ones have been fetched. */
  handleOutdateFeeds = () => this.update({ fetchedAt: {} });

  handleUnsetSeenFeeds = () => this.update({ seenFeeds: {}, fetchedAt: {} });

  /**
   * A tab without a recorded time is judged as if fetched at time 0, which is how clearing the
   * times in handleOutdateFeeds reaches this answer.
   */
  isFeedOutdated = (useCase: string) => isOutdated(this.state.fetchedAt[useCase] ?? 0);

  getSeenFeed = (useCase: string): FeedSection[] => this.state.seenFeeds[useCase] ?? [];
}

const choose = (useCase: string, list: readonly UseCaseItem[] = []) => ({
  activeUseCase: useCase,
  activeUseCasesList: list.map(tab => ({ ...tab, active: tab.rec_type === useCase })),
  activeUseCaseIndex: list.findIndex(tab => tab.rec_type === useCase),
});
