/*
 * Shows one event as a pressable card with a bookmark heart laid over its corner. The event is
 * first joined with its current bookmark, then turned into card props, from which the texts, the
 * picture and the press handler are taken. The engagement data for those props goes with the
 * impression, the click and the analytics. Card and heart are siblings that report their presses
 * separately, each before calling the parent.
 */
import {
  AnalyticsCategory,
  AnalyticsScreen,
  Badge,
  color,
  convertBadgeData,
  EngagementAction,
  EventBookmarkButton,
  font,
  ImpressionableView,
  LONG_WORD_WIDTH,
  SquarePicture,
  useAdEngagement,
  useLineLimit,
  usePhoneTimeZone,
  usePressGuard,
  useSendEngagement,
  useT,
  useWrappingTexts,
} from 'attendee-common';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useIsEventBookmarked, withBookmark } from '../../events/cards/bookmarkLookups';
import { trackCardClick, trackHeartPress } from '../../events/cards/cardAnalytics';
import { getEventAccessibilityLabel } from '../../events/cards/getEventAccessibilityLabel';
import { getEventCardProps } from '../../events/cards/getEventCardProps';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { HEAP_CATEGORIES } from '../../telemetry/heapEvents';

interface Props {
  event: DiscoveryEvent;
  isAuthenticated: boolean;
  onPressEventCard(event: DiscoveryEvent): void;
  onPressBookmark(): void;
}

/**
 * Stands outside the component, so the card and the heart receive the same object on every render.
 */
const TRACKABLE = { category: AnalyticsCategory.ALL, screen: AnalyticsScreen.VIEW_ALL_DETAIL };

/** A result of the chat: the event in one row, with its summary below. Memoised: "View all" keeps those shown. */
export const SmallEventCard = memo(function SmallEventCard({ event, isAuthenticated, ...actions }: Props) {
  // The compiler would keep the texts of the former language and time zone.
  'use no memo';
  const t = useT();
  usePhoneTimeZone();
  // The bookmark is merged in before the props are built, so a press hands on the event as saved
  // or unsaved at that moment, not as the search returned it.
  const card = getEventCardProps(
    withBookmark(event, useIsEventBookmarked(event.eventId)),
    isAuthenticated,
    HEAP_CATEGORIES.SEARCH,
    actions.onPressEventCard,
    actions.onPressBookmark,
    TRACKABLE,
  );
  const { id, title, imageUrl, dateTime, venue, price, numChildren = 0 } = card;
  // Needs the finished card, so it has to follow `getEventCardProps`.
  const { listing } = useAdEngagement(card);
  const sendEngagement = useSendEngagement();
  const titleLines = useLineLimit(2);
  const summaryLines = useLineLimit(3);
  // `HEART_SPACE` is declared further down, which works because it is read at render, when the
  // module has already run.
  const wrapping = useWrappingTexts(LONG_WORD_WIDTH, HEART_SPACE);
  // The card with its engagement data added, shared by the reports of a click and of a heart.
  const tracked = { ...card, engagementMetadata: listing };

  // The guard lets a quick double press through once, so the event is opened once and one click is
  // reported.
  const press = usePressGuard(() => {
    sendEngagement(EngagementAction.CLICK, listing);
    trackCardClick(tracked);
    card.onPressEventCard();
  });

  // Reports the press under the chat's own screen and then tells the parent, which gets no event
  // with the call.
  function pressHeart() {
    trackHeartPress(tracked, AnalyticsScreen.CHAT_MODAL);
    actions.onPressBookmark();
  }

  // Without a badge this stays empty, and both the label and the row leave it out.
  const badge = card.badge && convertBadgeData(card.badge, t);
  // `??` falls back to the location label only if the city is missing. An empty city is kept here,
  // but `filter(Boolean)` drops it from the visible line, so no lone bullet appears.
  const neighborhood = event.venue?.address?.city ?? event.locationLabel;
  // The count includes the date already shown: 4 gives "(+ 3 more)", while 0 or 1 gives nothing.
  const moreDates = numChildren > 1 ? `(+ ${numChildren - 1} more)` : undefined;

  return (
    <View>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={getEventAccessibilityLabel({
          title,
          badgeAccessibilityLabel: badge?.accessibilityLabel,
          dateTime,
          numOfChildren: moreDates,
          neighborhood,
          venue,
          price,
          summary: event.summary,
        })}
        onPress={press}
        style={styles.card}
      >
        <View style={styles.row}>
          <ImpressionableView metadata={listing}>
            <SquarePicture
              size={88}
              imageUrl={imageUrl}
              focalPoint={card.focalPoint}
              aspectRatio={card.aspectRatio}
            />
          </ImpressionableView>
          <View style={[styles.details, wrapping]}>
            <Text numberOfLines={titleLines} style={styles.title}>
              {title}
            </Text>
            <View style={styles.line}>
              <Line text={dateTime} />
              <Line text={moreDates} style={styles.moreDates} />
            </View>
            <Line text={[neighborhood, venue].filter(Boolean).join(' • ')} />
            <View style={styles.line}>
              <Line text={price} style={styles.price} />
              {badge && <Badge {...badge} accessible={false} />}
            </View>
          </View>
        </View>
        {event.summary ? (
          <Text numberOfLines={summaryLines} style={styles.text}>
            {event.summary}
          </Text>
        ) : null}
      </Pressable>
      {/* Not inside the card: a screen reader takes a button as one element. */}
      <View style={styles.heart}>
        <EventBookmarkButton
          isAuthenticated={isAuthenticated}
          eventId={id}
          imageUrl={imageUrl}
          analyticsTrackable={TRACKABLE}
          onPress={pressHeart}
        />
      </View>
    </View>
  );
});

/**
 * Renders nothing for a missing or empty text, so the callers can pass optional values without
 * checking, and no gap is left in the layout.
 */
function Line({ text, style }: { text: string | null | undefined; style?: StyleProp<TextStyle> }) {
  // Stands before the early return because hooks must run in the same order on each render, even
  // if the text comes or goes.
  const numberOfLines = useLineLimit(1);
  if (!text) return null;
  return (
    <Text numberOfLines={numberOfLines} style={[styles.text, style]}>
      {text}
    </Text>
  );
}

/** Beside the title. */
const HEART_SPACE = 42;

/**
 * In the row of dates, the date may shrink but `moreDates` may not, so a long date is cut before
 * the number of other dates is. The title's margin keeps its text clear of the heart, which is
 * positioned absolutely and takes up no room itself.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  details: { gap: 2 },
  // The icon, not the touch area around it, stands in the corner beside the title.
  heart: { position: 'absolute', top: -12, right: -10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: {
    marginRight: HEART_SPACE,
    fontFamily: font.family.bold,
    fontSize: 15,
    lineHeight: 18.75,
    color: color.text.corefgBase,
  },
  text: {
    flexShrink: 1,
    fontFamily: font.family.regular,
    fontSize: 13.5,
    lineHeight: 18,
    color: color.text.fgSecondary,
  },
  moreDates: { flexShrink: 0, color: color.text.corefgTertiary },
  price: { fontFamily: font.family.bold },
});
