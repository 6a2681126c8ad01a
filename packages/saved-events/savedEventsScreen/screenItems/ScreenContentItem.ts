/*
 * Describes a part of the screen as data: its kind, from a fixed set of strings, a key, and a
 * function that renders it when called.
 */
import type { ReactElement } from 'react';

export const SavedEventScreenItem = {
  AuthenticatedEmptyScreen: 'AuthenticatedEmptyScreen',
  SavedGuidesCarouselItem: 'SavedGuidesCarousel',
  SavedEventSubHeader: 'SavedEventSubHeader',
  SavedEventSeparator: 'SavedEventSeparator',
  SavedEventSkeleton: 'SavedEventSkeleton',
} as const;

export interface ScreenContentItem {
  itemType: (typeof SavedEventScreenItem)[keyof typeof SavedEventScreenItem];
  /** Unique in its list. */
  key: string;
  render: () => ReactElement;
}
