import type { RecommendationType } from './RecommendationType';

export type UseCaseIcon = 'for-you' | 'social' | 'skill-career' | 'food-drink' | 'community';

/** A tab above the feed. */
export interface UseCaseItem {
  rec_type: RecommendationType;
  /** Shown untranslated. */
  displayName: string;
  /** Sub-tabs have none. */
  icon?: UseCaseIcon;
  active?: boolean;
}

/** The tabs shown for each top-level use case. A list starts with the use case itself. */
export type UseCaseLists = Partial<Record<string, UseCaseItem[]>>;
