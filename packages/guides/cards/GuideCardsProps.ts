import type { DisplayGuide } from '../data/model/Guide';

/** What the carousel and the grid pass on to each card. */
export interface CardActions {
  onSelectGuide: (guide: DisplayGuide) => void;
  /** Shows the heart, which calls `onToggleFollow`. */
  showFollowStatus: boolean;
  onToggleFollow?: (guide: DisplayGuide) => void;
}

export interface GuideCardsProps extends CardActions {
  testID?: string;
  guides: readonly DisplayGuide[];
  /** Shows skeletons, whatever `guides` holds. */
  pending: boolean;
}
