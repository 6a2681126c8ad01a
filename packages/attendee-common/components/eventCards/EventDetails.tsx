/*
 * Lays out the text part of a full event card, with the share and save buttons beside its first
 * line. That line is the title, unless friends are to be shown, in which case they take its place
 * and the title moves below the header. `whenAndWhere` prepares the texts about date and place,
 * and `Line` draws those that aren't empty. One line limit governs the whole card: where
 * `useLineLimit` gives none, texts run on and rows wrap.
 */
import { theme } from 'pellucine';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { TrackEventBaseVars } from '../../analytics/getAnalyticsMetadata';
import { FriendsAttendingEventSummary } from '../../features/eventFriends/FriendsAttendingEventSummary';
import { SeeIfFriendsAreGoing } from '../../features/findFriends/SeeIfFriendsAreGoing';
import { color } from '../../palette/color';
import { PromotedTag } from '../adEngagement/PromotedTag';
import { DiscountBadge } from '../badges/DiscountBadge';
import { EventBookmarkButton } from '../eventBookmarks/EventBookmarkButton';
import { onShareHandler } from '../eventShare/onShareHandler';
import { useLineLimit } from '../texts/useLineLimit';
import { useWrappingTexts } from '../texts/useWrappingTexts';
import type { EventCardProps } from './EventCardProps';
import { RatingButtons } from './RatingButtons';
import { ShareButton } from './ShareButton';
import { whenAndWhere } from './whenAndWhere';

interface Props {
  event: EventCardProps;
  isAuthenticated: boolean;
  tracking: TrackEventBaseVars;
  onPress: () => void;
}

/** All that a full card says about its event. A press between its buttons opens the event. */
export function EventDetails({ event, isAuthenticated, tracking, onPress }: Props) {
  // The id is also the key of `RatingButtons`, so a card that is given another event starts with
  // fresh buttons and not with the last event's rating.
  const { id, title, discountBadge, enabledSummary = false, showFriends, showSocialGraphIntro } = event;
  // Gives one text for each possible line. `venueOfSeries` is drawn only for an event with neither
  // distance nor neighborhood.
  const lines = whenAndWhere(event);
  const limit = useLineLimit(1);
  const wrapping = useWrappingTexts(MIN_TITLE_WIDTH);
  // Without a line limit the texts may grow long, so the items of a row, such as price and
  // discount badge, are allowed to move below each other.
  const row = [styles.row, !limit && styles.wrapped];
  // The way to find friends goes before the list of those who attend when both are asked for. An
  // element counts as true even if it draws nothing, so `showFriends` alone is enough to move the
  // title below the header.
  const friends = showSocialGraphIntro ? (
    <View style={styles.friendsEntry}>
      <SeeIfFriendsAreGoing />
    </View>
  ) : (
    showFriends && <FriendsAttendingEventSummary />
  );
  // Built once and placed in one of two spots, depending on `friends`. `limit && 2` allows two
  // lines where the others have one, and stays undefined, which means no limit, where there is
  // none.
  const titleText = (
    <Text
      accessibilityRole="header"
      numberOfLines={limit && 2}
      ellipsizeMode="tail"
      maxFontSizeMultiplier={MAX_TITLE_SCALE}
      style={styles.title}
    >
      {title}
    </Text>
  );

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={enabledSummary && styles.inPanel}>
      <View style={styles.header}>
        <View style={[styles.headerStart, wrapping]}>{friends || titleText}</View>
        <View style={styles.buttons}>
          <ShareButton
            onPress={() =>
              onShareHandler({
                ...event,
                dateTime: event.dateTime ?? undefined,
                trackEventBaseVars: tracking,
              })
            }
          />
          <EventBookmarkButton
            isAuthenticated={isAuthenticated}
            eventId={id}
            eventTitle={title}
            trackEventBaseVars={tracking}
            onPress={event.onPressBookmark}
            imageUrl={event.imageUrl}
            analyticsTrackable={event.analyticsTrackable}
          />
        </View>
      </View>
      {friends && titleText}
      <View style={row}>
        <Line text={lines.dateAndVenue} limit={limit} />
        <Line text={lines.moreDates} limit={limit} style={styles.moreDates} />
      </View>
      <Line text={lines.distanceAndVenue} limit={limit} />
      <Line text={lines.neighborhoodAndVenue} limit={limit} />
      {!event.distance && !event.neighborhood && <Line text={lines.venueOfSeries} limit={limit} />}
      <View style={[row, styles.aboveAd]}>
        <Text numberOfLines={limit} style={[styles.line, styles.price]}>
          {event.price}
        </Text>
        {discountBadge && <DiscountBadge {...discountBadge} />}
      </View>
      {event.isPromoted && <PromotedTag metadata={event.engagementMetadata} />}
      {enabledSummary && event.summary ? <Text style={styles.summary}>{event.summary}</Text> : null}
      {event.enabledFeedback && <RatingButtons key={id} />}
    </Pressable>
  );
}

interface LineProps {
  text: string;
  limit: number | undefined;
  style?: StyleProp<TextStyle>;
}

/**
 * The given style stands after the common one and wins. So `moreDates` sets `flexShrink` to 0 over
 * the 1 of `line`: in a narrow row the date and venue are cut short, and the number of further
 * dates stays whole.
 */
function Line({ text, limit, style }: LineProps) {
  // An empty `Text` would still take up the height of a line.
  if (!text) return null;
  return (
    <Text numberOfLines={limit} ellipsizeMode="tail" style={[styles.line, style]}>
      {text}
    </Text>
  );
}

/** Has room for a long word at the standard type size. A title that gets less beside the buttons stands above them. */
const MIN_TITLE_WIDTH = 105;

/** With it, a narrow card on the smallest phone has room for a word of twelve letters. */
const MAX_TITLE_SCALE = 1.9;

const { regular, medium } = theme.config.tokens.fonts;

/**
 * Each text names its own font, since React Native has no inheritance from a `View` to the texts
 * in it.
 */
const styles = StyleSheet.create({
  inPanel: { paddingHorizontal: 16, paddingBottom: 16 },
  header: { flexDirection: 'row', flexWrap: 'wrap' },
  headerStart: { justifyContent: 'center', paddingTop: 10 },
  friendsEntry: { marginVertical: -8 },
  // The icons, not the space around them, end where the picture ends and leave their place to the next line.
  buttons: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    marginLeft: 'auto',
    marginRight: -10,
    marginBottom: -8,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  wrapped: { flexWrap: 'wrap' },
  // The touch area of an ad's buttons reaches up here, where a press opens the event.
  aboveAd: { zIndex: 1 },
  title: { paddingBottom: 4, fontFamily: medium, fontSize: 18, lineHeight: 22.5, color: color.text.fgBase },
  line: {
    flexShrink: 1,
    fontFamily: regular,
    fontSize: 15,
    lineHeight: 19.995,
    letterSpacing: 0.15,
    color: color.text.fgSecondary,
  },
  moreDates: { flexShrink: 0, color: color.text.corefgTertiary },
  price: { fontFamily: medium },
  summary: {
    marginTop: 8,
    fontFamily: regular,
    fontSize: 13.5,
    lineHeight: 17.995,
    letterSpacing: 0.27,
    color: color.text.corefgTertiary,
  },
});
