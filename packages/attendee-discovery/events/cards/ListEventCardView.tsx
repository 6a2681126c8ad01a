/*
 * Draws the small card by passing the shared layout a picture, a promoted tag and its own press
 * handlers. A press on the card or its heart is first reported to analytics and then handed to the
 * caller. The picture sits in an impression view that shares its ad listing with the click report.
 */
import {
  AnalyticsCategory,
  AnalyticsScreen,
  type EventCardProps,
  ImpressionableView,
  PromotedTag,
  SmallCard,
  SquarePicture,
  useAdEngagement,
  usePressGuard,
} from 'attendee-common';
import { trackCardClick, trackHeartPress } from './cardAnalytics';

type Props = Pick<
  EventCardProps,
  | 'id'
  | 'trackingCategory'
  | 'title'
  | 'imageUrl'
  | 'focalPoint'
  | 'aspectRatio'
  | 'dateTime'
  | 'venue'
  | 'distance'
  | 'price'
  | 'badge'
  | 'isPromoted'
  | 'engagementMetadata'
  | 'onPressEventCard'
  | 'isAuthenticated'
  | 'numChildren'
  | 'bucketKey'
  | 'showFriends'
  | 'isBookmarked'
> & {
  analyticsTrackable?: EventCardProps['analyticsTrackable'];
  /** Receives the state before the press, unlike the shared cards' handler. */
  onPressBookmark?: (wasBookmarked: boolean) => void;
};

/**
 * Stands in when the caller names no screen, so such a card counts as a search result.
 */
const DEFAULT_TRACKABLE = {
  screen: AnalyticsScreen.SEARCH_RESULTS,
  category: AnalyticsCategory.SEARCH_RESULTS,
};

/** The small event card of Discover's lists: the shared small card's layout with Discover's own analytics. */
export function ListEventCardView(card: Props) {
  const { isPromoted, engagementMetadata, isAuthenticated = false, isBookmarked = false } = card;
  const { analyticsTrackable = DEFAULT_TRACKABLE } = card;
  const { listing, reportClick } = useAdEngagement(card);

  // The guard swallows quick repeated presses, which keeps the reports and the opening of the
  // event in step: one of each per accepted press.
  const handleOnPressEventCard = usePressGuard(() => {
    reportClick();
    trackCardClick(card);
    card.onPressEventCard();
  });

  // A saved event passes true here, although the press is about to remove it.
  function onPressBookmark() {
    trackHeartPress(card, analyticsTrackable.screen);
    card.onPressBookmark?.(isBookmarked);
  }

  // The card's own heart handler comes after the spread. The other way round, the caller's handler
  // would replace it and the press would go untracked.
  return (
    <SmallCard
      event={{ ...card, analyticsTrackable, onPressBookmark }}
      picture={
        <ImpressionableView metadata={listing}>
          <SquarePicture
            size={88}
            imageUrl={card.imageUrl}
            focalPoint={card.focalPoint}
            aspectRatio={card.aspectRatio}
          />
        </ImpressionableView>
      }
      promotedTag={isPromoted && <PromotedTag metadata={engagementMetadata} />}
      isAuthenticated={isAuthenticated}
      tracking={{}}
      isReadAsOne={false}
      onPress={handleOnPressEventCard}
    />
  );
}
