/*
 * Renders an event as a compact row: picture, title, info line, price with an optional urgency
 * signal, and a heart button. Pressing the row opens the event, while pressing the heart only
 * reports a like. The texts arrive ready-made; the card decides how they are cut or wrapped in the
 * space there is.
 */
import { LONG_WORD_WIDTH, useLineLimit, useT, useWrappingTexts } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { Text } from 'pellucine';
import { Image, Platform, Pressable, StyleSheet, View } from 'react-native';
import { CoverMediaType } from '../../../data/model/constants';
import type { CoverMedia } from '../../../data/model/Guide';
import { getStatus } from '../../../data/model/getStatus';
import type { SmallEventCardInfo } from '../../../eventTexts/SmallEventCardInfoAdapter';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { Spacing } from '../../../styles/Spacing';
import { fonts } from '../../../styles/themeTokens';
import { fontSize, lineHeight } from '../../../styles/typography';
import { UrgencySignal } from '../../../urgencySignal/UrgencySignal';
import { guideLabels } from '../../guideLabels';
import { heartIcon, IconButton } from '../../IconButton';
import type { SmallEventCardTestIds } from '../GuideListViewTestId';
import { buildInfoSummary } from './buildInfoSummary';

/**
 * The skeleton card uses this too, so that placeholders and loaded cards have the same picture
 * size.
 */
export const SMALL_EVENT_CARD_THUMBNAIL_HEIGHT = 88;

interface Props {
  event: SmallEventCardInfo;
  testIds: SmallEventCardTestIds;
  onPress: (eventId: string) => void;
  /**
   * Gets the whole card info, whereas onPress gets just the id.
   */
  onLikeEvent: (event: SmallEventCardInfo) => void;
}

/**
 * The outer Pressable is not accessible itself; otherwise a screen reader would treat the card as
 * one element and the heart inside could not be reached.
 */
export function SmallEventCard({ event, testIds, onPress, onLikeEvent }: Props) {
  const t = useT();
  // Empty when no status is known, in which case the price stands alone.
  const status = getStatus(event.statuses);
  const uri = pictureOf(event.coverMedia);
  // Two lines normally; undefined means no limit, and then the info texts wrap as well instead of
  // being cut short.
  const titleLines = useLineLimit(2);
  const wraps = titleLines === undefined;
  // The content row may wrap, so when the width this style asks for doesn't fit beside the
  // picture, the texts move below it.
  const wrapping = useWrappingTexts(LONG_WORD_WIDTH);

  return (
    <Pressable accessible={false} style={styles.card} onPress={() => onPress(event.eventId)}>
      <View style={styles.content}>
        <Image
          // A recycled row would show its former picture until this one has loaded.
          key={uri}
          // TalkBack would stop at it within the card.
          accessible={Platform.OS !== 'android'}
          accessibilityRole="image"
          accessibilityLabel={guideLabels.eventCover(t)}
          source={{ uri }}
          resizeMode="cover"
          style={styles.picture}
        />
        <View style={[styles.body, wrapping]}>
          <Text
            testID={testIds.Name}
            numberOfLines={titleLines}
            ellipsizeMode="tail"
            fontFamily={fonts.medium}
            fontSize={fontSize.md}
            lineHeight={lineHeight.head_md}
          >
            {event.title}
          </Text>
          <View testID={testIds.Info} style={[styles.line, wraps && styles.wrapped]}>
            {buildInfoSummary(event.infoSummary, wraps)}
          </View>
          <View testID={testIds.Price} style={[styles.line, styles.wrapped, styles.price]}>
            <Text isTruncated flexShrink={1} fontFamily={fonts.medium} fontSize={fontSize.sm}>
              {event.startingPrice}
            </Text>
            {status && <UrgencySignal status={status} fontSize={9} testID={testIds.UrgencySignal} />}
          </View>
        </View>
      </View>
      <IconButton
        testID={testIds.Save}
        accessibilityLabel={guideLabels.saveEvent(t)}
        aria-selected={Boolean(event.isLiked)}
        icon={heartIcon(event.isLiked)}
        iconSize={20}
        iconColor={Colors.Text.Black}
        px={Spacing.lg}
        onPress={() => onLikeEvent(event)}
      />
    </Pressable>
  );
}

/**
 * For a video just the thumbnail will do, as an image can't show the clip: clip.mp4 without a
 * thumbnail gives the default gradient. The || operator also replaces an empty address, which ??
 * would let through.
 */
function pictureOf({ type, mediaUrl, thumbnailUrl }: CoverMedia) {
  const uri = type === CoverMediaType.VIDEO ? thumbnailUrl : mediaUrl;
  return uri || `${settings.assetHost}/guide/seed/gradient.png`;
}

/**
 * The card has no right padding because the heart's own padding fills that side and enlarges its
 * touch area. With 6 above and below the picture of 88, a card is at least 100 high.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', paddingLeft: Spacing.lg, paddingVertical: 6 },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: Spacing.sm },
  picture: {
    width: SMALL_EVENT_CARD_THUMBNAIL_HEIGHT,
    height: SMALL_EVENT_CARD_THUMBNAIL_HEIGHT,
    borderRadius: Sizes.radius.md,
    backgroundColor: 'lightgrey',
  },
  body: { gap: Spacing.xs },
  line: { flexDirection: 'row', alignItems: 'center' },
  wrapped: { flexWrap: 'wrap' },
  price: { columnGap: Spacing.sm, rowGap: Spacing.xs },
});
