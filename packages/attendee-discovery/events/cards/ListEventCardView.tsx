import {
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  type EventCardProps,
  ImpressionableView,
  logEventAction,
  PromotedTag,
  SmallCard,
  SquarePicture,
  useAdEngagement,
  usePressGuard,
} from 'attendee-common';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../../telemetry/heapEvents';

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

const DEFAULT_TRACKABLE = {
  screen: AnalyticsScreen.SEARCH_RESULTS,
  category: AnalyticsCategory.SEARCH_RESULTS,
};

/** The small event card of Discover's lists: the shared small card's layout with Discover's own analytics. */
export function ListEventCardView(card: Props) {
  const { id, title, badge, isPromoted, engagementMetadata, bucketKey } = card;
  const { isAuthenticated = false, isBookmarked = false, analyticsTrackable = DEFAULT_TRACKABLE } = card;
  const { listing, reportClick } = useAdEngagement(card);

  const handleOnPressEventCard = usePressGuard(() => {
    reportClick();
    trackCardEvent(HEAP_EVENTS.EVENT_CARD_CLICK, card);
    card.onPressEventCard();
  });

  function onPressBookmark() {
    const vars = {
      screen: analyticsTrackable.screen,
      isAuthenticated,
      bucketKey,
      eventMetadata: { id, title, badge, isPromoted, engagementMetadata },
    };
    const object =
      isAuthenticated && isBookmarked ? AnalyticsObject.UNLIKE_EVENT : AnalyticsObject.LIKE_EVENT;
    logEventAction('Click', object, vars);
    if (isAuthenticated) logEventAction('Success', object, vars);
    trackCardEvent(isBookmarked ? HEAP_EVENTS.UNLIKE_EVENT : HEAP_EVENTS.LIKE_EVENT, card);
    card.onPressBookmark?.(isBookmarked);
  }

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

function trackCardEvent(
  action: string,
  { id, trackingCategory, bucketKey, engagementMetadata, showFriends }: Props,
) {
  trackEvent({
    action,
    category: trackingCategory ?? HEAP_CATEGORIES.HOME_FEED,
    label: bucketKey,
    params: {
      eventId: id,
      ...(engagementMetadata && {
        rank: String(engagementMetadata.rank),
        page: String(engagementMetadata.page),
      }),
      socialGraph: String(showFriends === true),
    },
  });
}
