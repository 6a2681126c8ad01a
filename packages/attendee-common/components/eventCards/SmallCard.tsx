import { theme } from 'pellucine';
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { TrackEventBaseVars } from '../../analytics/getAnalyticsMetadata';
import { FriendsAttendingEventSummary } from '../../features/eventFriends/FriendsAttendingEventSummary';
import { color } from '../../palette/color';
import { Badge } from '../badges/Badge';
import { DiscountBadge } from '../badges/DiscountBadge';
import { EventBookmarkButton } from '../eventBookmarks/EventBookmarkButton';
import { CoverButton } from '../images/CoverButton';
import { useLineLimit } from '../texts/useLineLimit';
import { LONG_WORD_WIDTH, useWrappingTexts } from '../texts/useWrappingTexts';
import type { EventCardProps } from './EventCardProps';
import { useBadgeAndLabel } from './useBadgeAndLabel';
import { whenAndWhere } from './whenAndWhere';

interface Props {
  event: EventCardProps;
  /** The event's picture, on the left. */
  picture: ReactNode;
  /** What says that the event is an ad. */
  promotedTag: ReactNode;
  isAuthenticated: boolean;
  tracking: TrackEventBaseVars;
  /** A screen reader says the card as a whole, not its lines one by one. */
  isReadAsOne: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** An event in one row: what both kinds of small card look like. */
export function SmallCard({ isReadAsOne, ...props }: Props) {
  // A small card has no room for the neighborhood, whatever its caller knows.
  const event = { ...props.event, neighborhood: undefined };
  const { id, title, discountBadge } = event;
  const { badge, label } = useBadgeAndLabel(event);
  const lines = whenAndWhere(event);
  const lineLimit = useLineLimit(1);
  const wrapping = useWrappingTexts(LONG_WORD_WIDTH, HEART_SIZE + (event.showFriends ? FRIEND_SIZE : 0));
  const row = [styles.row, !lineLimit && styles.wrapped];
  const line = (text: string | null | undefined, style?: StyleProp<TextStyle>) =>
    text ? (
      <Text
        accessibilityRole={isReadAsOne ? 'text' : undefined}
        numberOfLines={lineLimit}
        ellipsizeMode="tail"
        style={[styles.line, style]}
      >
        {text}
      </Text>
    ) : null;

  // A screen reader can't reach a button inside of what it reads as one. There the buttons lie over the card.
  const [buttonsWidth, setButtonsWidth] = useState(HEART_SIZE);
  const buttons = (
    <View
      style={[styles.buttons, isReadAsOne && styles.overCard]}
      onLayout={isReadAsOne ? ({ nativeEvent }) => setButtonsWidth(nativeEvent.layout.width) : undefined}
    >
      {event.showFriends && <FriendsAttendingEventSummary disableTotalFriendsLabel />}
      <EventBookmarkButton
        isAuthenticated={props.isAuthenticated}
        eventId={id}
        eventTitle={title}
        trackEventBaseVars={props.tracking}
        onPress={event.onPressBookmark}
        imageUrl={event.imageUrl}
        analyticsTrackable={event.analyticsTrackable}
      />
    </View>
  );
  const roomForButtons = <View style={[styles.buttons, { width: buttonsWidth, height: HEART_SIZE }]} />;

  const card = (
    <Pressable
      accessible={isReadAsOne}
      tabIndex={isReadAsOne ? 0 : -1}
      accessibilityRole="imagebutton"
      accessibilityLabel={label}
      disabled={props.disabled}
      onPress={props.onPress}
      style={styles.card}
    >
      {isReadAsOne ? (
        props.picture
      ) : (
        <View style={styles.picture}>
          <CoverButton eventTitle={title} onPress={props.onPress}>
            {props.picture}
          </CoverButton>
        </View>
      )}
      <View style={[styles.details, wrapping]}>
        <View style={styles.header}>
          <Text
            accessibilityRole={isReadAsOne ? 'text' : undefined}
            numberOfLines={lineLimit && 2}
            ellipsizeMode="tail"
            style={styles.title}
          >
            {title}
          </Text>
          {isReadAsOne ? roomForButtons : buttons}
        </View>
        {event.distance ? line(event.dateTime) : null}
        <View style={row}>
          {line(lines.distanceAndVenue || lines.dateAndVenue)}
          {line(lines.moreDates, styles.moreDates)}
        </View>
        {line(lines.venueOfSeries)}
        {/* On a narrow phone the badge goes below the price, which would be cut otherwise. */}
        <View style={[styles.row, styles.wrapped, styles.aboveAd]}>
          {line(event.price, styles.price)}
          {badge && <Badge {...badge} accessible={!isReadAsOne} />}
          {discountBadge && <DiscountBadge {...discountBadge} accessible={!isReadAsOne} />}
        </View>
        {props.promotedTag && isReadAsOne ? <View style={styles.roomForTag} /> : props.promotedTag}
      </View>
    </Pressable>
  );
  if (!isReadAsOne) return card;
  return (
    <View>
      {card}
      {buttons}
      {props.promotedTag && <View style={styles.tagOverCard}>{props.promotedTag}</View>}
    </View>
  );
}

/** What the heart takes up with the space around it. */
const HEART_SIZE = 44;
const FRIEND_SIZE = 24;

const PICTURE_SIZE = 88;
const GAP = 12;
const TAG_HEIGHT = 28;

const { regular, medium } = theme.config.tokens.fonts;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: GAP },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  details: { minHeight: PICTURE_SIZE, gap: 2 },
  header: { flexDirection: 'row', gap: 8 },
  // The icon, not the space around it, stands beside the title.
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginTop: -12,
    marginRight: -10,
    marginBottom: -10,
  },
  overCard: { position: 'absolute', top: 0, right: 0 },
  roomForTag: { height: TAG_HEIGHT, marginTop: 'auto' },
  // The tag's touch area reaches further down, but not up to where a press opens the event.
  tagOverCard: {
    position: 'absolute',
    left: PICTURE_SIZE + GAP,
    bottom: -GAP,
    height: TAG_HEIGHT + GAP,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  wrapped: { flexWrap: 'wrap' },
  // The touch area of an ad's buttons reaches up here, where a press opens the event.
  aboveAd: { zIndex: 1 },
  title: {
    flex: 1,
    fontFamily: medium,
    fontSize: 15,
    lineHeight: 18.75,
    color: color.text.fgBase,
  },
  line: {
    flexShrink: 1,
    fontFamily: regular,
    fontSize: 13.5,
    lineHeight: 17.995,
    letterSpacing: 0.27,
    color: color.text.fgSecondary,
  },
  moreDates: { flexShrink: 0, color: color.text.corefgTertiary },
  price: { fontFamily: medium },
});
