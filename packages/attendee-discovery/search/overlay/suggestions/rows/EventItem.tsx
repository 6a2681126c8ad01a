/*
 * Draws the row of a suggested event: picture, title and a line with venue, date and number of
 * dates. `EventItem` takes out the props it needs itself and passes the rest on as the picture. A
 * press goes through a guard, is tracked and then opens the event. `MetadataLine` builds the
 * second line from `Part` elements, each of which brings its own leading bullet, so a missing
 * value leaves no stray separator.
 */
import { type EngagementMetadata, useLineLimit, usePressGuard, useT } from 'attendee-common';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getEventAccessibilityLabel } from '../../../../events/cards/getEventAccessibilityLabel';
import { trackEvent } from '../../../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../../../telemetry/heapEvents';
import { AutocompleteItemType } from './AutocompleteItemType';
import { ImageOrIconBox, type Picture } from './ImageOrIconBox';
import { pressableRow, rowStyles } from './rowStyles';

interface Metadata {
  dateTime?: string | null;
  /**
   * Null, undefined and an empty string all leave the part out, as they do for `dateTime`.
   */
  venue?: string | null;
  /**
   * Shown from 2 upwards. With 1, or without a number, the row says nothing about further dates.
   */
  numChildren?: number;
}

export interface EventItemProps extends Metadata, Picture {
  id?: string;
  title: string;
  /**
   * Position of the row for analytics. A missing object or field is reported as 0.
   */
  engagementMetadata?: Pick<EngagementMetadata, 'rank' | 'page'>;
  onPressEventCard: () => void;
}

export function EventItem({
  id = '',
  title,
  dateTime,
  venue,
  numChildren,
  engagementMetadata,
  onPressEventCard,
  ...picture
}: EventItemProps) {
  const lineLimit = useLineLimit(1);
  // The guard swallows a quick second press, so that one visit is neither tracked nor opened
  // twice.
  const open = usePressGuard(() => {
    const { rank = 0, page = 0 } = engagementMetadata ?? {};
    // Analytics parameters are sent as strings, hence the conversion of the numbers.
    trackEvent({
      action: HEAP_EVENTS.EVENT_CARD_CLICK,
      category: HEAP_SCREENS.SEARCH_AUTOCOMPLETE,
      params: { eventId: id, rank: String(rank), page: String(page) },
    });
    onPressEventCard();
  });

  // The label on the button replaces the texts inside, which are hidden from screen readers so
  // that they aren't read a second time.
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={getEventAccessibilityLabel({ title, dateTime, venue: venue ?? undefined })}
      onPress={open}
      style={pressableRow}
    >
      <ImageOrIconBox {...picture} type={AutocompleteItemType.EVENT} />
      <View aria-hidden style={rowStyles.texts}>
        <Text numberOfLines={lineLimit} style={rowStyles.title}>
          {title}
        </Text>
        <MetadataLine dateTime={dateTime} venue={venue} numChildren={numChildren} />
      </View>
    </Pressable>
  );
}

/** When space runs out the venue is cut first, then the number of dates. Larger type wraps instead. */
function MetadataLine({ venue, dateTime, numChildren = 0 }: Metadata) {
  const t = useT();
  // `useLineLimit` gives undefined when text may take as many lines as it needs. The line then
  // wraps its parts instead of squeezing them into one row.
  const isLimited = useLineLimit(1) !== undefined;
  return (
    <View style={[styles.line, !isLimited && styles.wrapping]}>
      <Text numberOfLines={1} style={[rowStyles.subtitle, styles.fixed]}>
        {t('Event')}
      </Text>
      {venue ? <Part text={venue} flexShrink={5} /> : null}
      {/* A middle dot inside the date, because bullets separate the parts. */}
      {dateTime ? <Part text={dateTime.replace(/ ?• ?/, ' · ')} flexShrink={0} /> : null}
      {numChildren > 1 && <Part text={t('+ {count} more', { count: numChildren })} flexShrink={1} />}
    </View>
  );
}

/**
 * Shrinking is weighted by `flexShrink` and natural width. If venue (5) and count (1) are equally
 * wide and 60 points are missing, the venue gives up 50 and the count 10, while the date (0) keeps
 * its width. The bullet is fixed, so only the text is cut.
 */
function Part({ text, flexShrink }: { text: string; flexShrink: number }) {
  const lineLimit = useLineLimit(1);
  return (
    <>
      <Text style={[rowStyles.subtitle, styles.fixed]}>•</Text>
      <Text numberOfLines={lineLimit} style={[rowStyles.subtitle, { flexShrink }]}>
        {text}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 4, overflow: 'hidden' },
  wrapping: { flexWrap: 'wrap' },
  fixed: { flexShrink: 0 },
});
