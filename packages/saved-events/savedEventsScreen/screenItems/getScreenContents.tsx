/*
 * Chooses the parts of the screen for a status and returns them as an ordered list. Small builders
 * each return an array, empty where a part does not apply, so that the parts can be spread into
 * one another. Nothing is rendered here: an item carries a function that its user calls.
 */
import { EmptyStateAuthenticated } from '../../emptyStates/EmptyStateAuthenticated';
import { FullEventCardSkeleton } from '../eventCard/FullEventCardSkeleton';
import type { ScreenStatus } from '../feed/getScreenStatus';
import { SavedEventsSeparator } from './SavedEventsSeparator';
import { SavedEventsSubHeader } from './SavedEventsSubHeader';
import { SavedGuidesSection } from './SavedGuidesSection';
import { SavedEventScreenItem, type ScreenContentItem } from './ScreenContentItem';

export function getScreenContents(
  status: ScreenStatus,
  hasGuides: boolean,
  hasEvents: boolean,
): ScreenContentItem[] {
  // There is no default case, so with strict checks the compiler objects when a new status is not
  // handled here.
  switch (status) {
    case 'LoadingGuides':
      return SavedEventCardSkeleton(2);
    case 'Empty':
    case 'Error':
      return EmptyAuthenticatedState();
    case 'LoadingEvents':
    case 'Content':
      // For Content with guides but no events this gives the "Jubrels" heading and the guides,
      // without separator or "Events" heading. LoadingEvents adds that heading before there are
      // events.
      return [
        ...GuidesCarouselContents(hasGuides, hasEvents),
        ...(hasEvents || status === 'LoadingEvents' ? SavedEventSubHeader('Events') : []),
      ];
  }
}

/**
 * A count of 2 gives the keys SavedEventSkeleton-0 and SavedEventSkeleton-1; the index keeps them
 * unique.
 */
const SavedEventCardSkeleton = (count: number): ScreenContentItem[] =>
  Array.from({ length: count }, (_, index) => ({
    itemType: SavedEventScreenItem.SavedEventSkeleton,
    key: `${SavedEventScreenItem.SavedEventSkeleton}-${index}`,
    render: () => <FullEventCardSkeleton />,
  }));

const EmptyAuthenticatedState = (): ScreenContentItem[] => [
  {
    itemType: SavedEventScreenItem.AuthenticatedEmptyScreen,
    key: SavedEventScreenItem.AuthenticatedEmptyScreen,
    render: () => <EmptyStateAuthenticated />,
  },
];

const GuidesCarouselContents = (hasGuides: boolean, hasEvents: boolean): ScreenContentItem[] =>
  hasGuides
    ? [
        ...SavedEventSubHeader('Jubrels'),
        {
          itemType: SavedEventScreenItem.SavedGuidesCarouselItem,
          key: SavedEventScreenItem.SavedGuidesCarouselItem,
          render: () => <SavedGuidesSection />,
        },
        ...(hasEvents ? SeparatorScreenContents() : []),
      ]
    : [];

const SeparatorScreenContents = (): ScreenContentItem[] => [
  {
    itemType: SavedEventScreenItem.SavedEventSeparator,
    key: SavedEventScreenItem.SavedEventSeparator,
    render: () => <SavedEventsSeparator />,
  },
];

/**
 * The label is the key, since two headings can stand in the same list and share their item type.
 */
const SavedEventSubHeader = (label: string): ScreenContentItem[] => [
  {
    itemType: SavedEventScreenItem.SavedEventSubHeader,
    key: label,
    render: () => <SavedEventsSubHeader label={label} />,
  },
];
