/*
 * Shows the results of one chat message as a column of cards under an optional heading, with a
 * footer that can ask for the rest. `shownEvents` decides which events appear, for the rows and
 * for the spoken label alike, so the two agree. The list holds no state: `content.expanded` drives
 * the rows and the footer, and a press on "View all" only passes the message's id up.
 */
import { color, font, type ScreenText, useT } from 'attendee-common';
import { theme } from 'pellucine';
import { Platform, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { CHUNK_SIZE, type EventsContent } from '../conversation/ChatMessage';
import { SmallEventCard } from './SmallEventCard';

/**
 * `EventList` keeps `onPressViewAll` for its footer and spreads the other callbacks into each
 * card, so one added here reaches the cards too.
 */
export interface EventListActions {
  onPressEventCard(event: DiscoveryEvent): void;
  onPressBookmark(): void;
  onPressViewAll(messageId: string): void;
}

interface Props extends EventListActions {
  messageId: string;
  content: EventsContent;
  isAuthenticated: boolean;
}

/** A block of results. */
export function EventList({ messageId, content, isAuthenticated, onPressViewAll, ...cardActions }: Props) {
  const t = useT();
  // The hook renders again when the window changes, so the width follows a rotation or an unfolded
  // phone: 700 wide gives a block of 644.
  const { width } = useWindowDimensions();
  const { heading } = content;
  const events = shownEvents(content);
  const shown = events.length;

  return (
    <View
      accessible={false}
      accessibilityLabel={eventListLabel(t, content)}
      style={[styles.block, { width: Math.round(width * 0.92) }]}
    >
      {heading ? (
        <Text accessibilityRole="header" allowFontScaling={false} style={styles.heading}>
          {heading}
        </Text>
      ) : null}
      {events.map((event, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the service may send an event twice
          key={`${event.eventId}-${index}`}
          accessible={false}
          accessibilityLabel={t('Event {position} of {shown}', { position: index + 1, shown })}
        >
          <SmallEventCard event={event} isAuthenticated={isAuthenticated} {...cardActions} />
        </View>
      ))}
      <Footer content={content} onPressViewAll={() => onPressViewAll(messageId)} />
    </View>
  );
}

/**
 * Compared with `true` because `expanded` can also be 'loading', which is truthy but must keep
 * showing the first chunk until the rest is there.
 */
const shownEvents = ({ events, expanded }: EventsContent) =>
  expanded === true ? events : events.slice(0, CHUNK_SIZE);

/**
 * Takes `t` as an argument and calls no hook, so it can also be used outside a component. `shown`
 * counts the rows on screen and `total` comes from the content, so they may differ, as in "5 of
 * 12".
 */
export function eventListLabel(t: ScreenText, content: EventsContent) {
  const { heading, total } = content;
  const shown = shownEvents(content).length;
  return heading
    ? t('Events list: {heading}. Showing {shown} of {total} events', { heading, shown, total })
    : t('Events list. Showing {shown} of {total} events', { shown, total });
}

/**
 * Chooses among a loading text, an empty space and the button. Loading has to be tested first,
 * since it would pass for expanded in the check after it.
 */
function Footer({
  content: { expanded, total },
  onPressViewAll,
}: {
  content: EventsContent;
  onPressViewAll(): void;
}) {
  const t = useT();
  if (expanded === 'loading') {
    return (
      <Text accessibilityLabel={t('Loading all events')} style={styles.loading}>
        {t('Loading all events...')}
      </Text>
    );
  }
  // Nothing is left to ask for when the block is expanded or everything fits into one chunk.
  if (expanded || total <= CHUNK_SIZE) return <View style={styles.space} />;
  // The number still hidden, not the total: with a chunk of 5, 12 results give "View all (7)".
  const count = total - CHUNK_SIZE;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('View all {count} events', { count })}
      accessibilityHint={t('Tap to see all events')}
      onPress={onPressViewAll}
      style={({ pressed }) => [styles.viewAll, pressed && styles.pressed]}
    >
      <Text style={styles.viewAllText}>{`${t('View all')} (${count})`}</Text>
    </Pressable>
  );
}

/**
 * The button's radius is half its height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  heading: { fontFamily: font.family.bold, fontSize: 18, lineHeight: 22.5, color: color.text.corefgBase },
  loading: {
    paddingVertical: 12,
    textAlign: 'center',
    fontFamily: theme.config.tokens.fonts.italic,
    // iOS picks the italic face only with the style; Android has it only under its name.
    fontStyle: Platform.OS === 'ios' ? 'italic' : 'normal',
    fontSize: 15,
    lineHeight: 20,
    color: color.text.corefgTertiary,
  },
  space: { height: 32 },
  viewAll: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: color.border.coreActionBase,
    borderRadius: 22,
  },
  pressed: { opacity: 0.7 },
  viewAllText: { fontFamily: font.family.bold, fontSize: 15, lineHeight: 20, color: color.text.corefgBase },
});
