import { getPlatformLabel } from '../../analytics/getPlatformLabel';

/** Where promoted events are shown, as the services for promoted events name the places. */
export const PromotedInterface = { HOMEPAGE: 'homepage', SEARCH: 'search' } as const;
export type PromotedInterface = (typeof PromotedInterface)[keyof typeof PromotedInterface];

export const PromotedSearchSubInterface = {
  /** Among the results. */
  SEARCH_RESULTS: 'search_results',
  /** In a group of their own after the results. */
  SPONSORED_BUCKET: 'sponsored_bucket',
} as const;
export type PromotedSearchSubInterface =
  (typeof PromotedSearchSubInterface)[keyof typeof PromotedSearchSubInterface];

/** The name of this app for the same services. */
export const getAppFromPlatform = () => getPlatformLabel();
