/*
 * Shows the row under the header: the number of events and the author on the left, the share and
 * save buttons on the right, and a separator below. It holds no state of its own; presses go to
 * the callbacks, and the save button is given the guide together with its handler.
 */
import { useT } from 'attendee-common';
import { HStack, Pressable, Text, VStack } from 'pellucine';
import { Image, StyleSheet, View } from 'react-native';
import type { DisplayGuide } from '../../../data/model/Guide';
import { Colors } from '../../../styles/Colors';
import { Spacing } from '../../../styles/Spacing';
import { fonts } from '../../../styles/themeTokens';
import { fontSize } from '../../../styles/typography';
import { MIN_TOUCH_TARGET } from '../../IconButton';
import { GuideListViewTestId } from '../GuideListViewTestId';
import { SaveGuideButton, ShareGuideButton } from '../guideButtons';

interface Props {
  guide: DisplayGuide;
  onOpenProfile: () => void;
  /**
   * Takes the guide as an argument, unlike the other two callbacks, which take nothing.
   */
  onSaveGuide: (guide: DisplayGuide) => void;
  onShare: () => void;
}

export function GuideOwnerAttribution({ guide, onOpenProfile, onSaveGuide, onShare }: Props) {
  const t = useT();
  // Only 1 takes the singular text: 0 gives "0 events" and 3 gives "3 events".
  const count = guide.events.length;
  // Without an `imageUrl` the picture gets no source, and its background colour shows as a plain
  // circle.
  const { displayName, imageUrl } = guide.owner;
  // Used both as the visible text and as the button's label, so a screen reader says the whole
  // byline even when the text is cut after two lines.
  const byline = t('by {displayName}', { displayName, _context: 'Tells who created the guide' });

  return (
    <View style={styles.frame}>
      <HStack alignItems="center" space="lg">
        <VStack flex={1} space="xs">
          <Text testID={GuideListViewTestId.Jubrel.EventCount} fontSize={fontSize.sm}>
            {count === 1
              ? t('{count} event', { count, _comment: 'The guide has one event' })
              : t('{count} events', { count, _comment: 'The guide has several events' })}
          </Text>
          <HStack alignItems="center" space="sm">
            <Image
              accessible
              accessibilityRole="image"
              accessibilityLabel={t('Jubrel author image', {
                _comment: "For accessibility purposes: the label of the author's picture",
              })}
              source={imageUrl ? { uri: imageUrl } : undefined}
              style={styles.picture}
            />
            <Pressable
              testID={GuideListViewTestId.Jubrel.Owner}
              accessibilityRole="button"
              accessibilityLabel={byline}
              style={styles.link}
              onPress={onOpenProfile}
            >
              <Text fontFamily={fonts.medium} fontSize={fontSize.sm} numberOfLines={2}>
                {byline}
              </Text>
            </Pressable>
          </HStack>
        </VStack>
        <HStack alignItems="center" space="2xl" minHeight={MIN_TOUCH_TARGET} minWidth={MIN_TOUCH_TARGET}>
          <ShareGuideButton testID={GuideListViewTestId.Jubrel.Share} size={ICON_SIZE} onShare={onShare} />
          <SaveGuideButton
            testID={GuideListViewTestId.Jubrel.Save}
            size={ICON_SIZE}
            guide={guide}
            onSaveGuide={onSaveGuide}
          />
        </HStack>
      </HStack>
      <View style={styles.separator} />
    </View>
  );
}

/**
 * Exported, so a change here also reaches whatever imports the colour.
 */
export const SEPARATOR_COLOR = '#E3E3DE';
const ICON_SIZE = 22;

/**
 * A radius of 12 on a 24 by 24 picture makes a circle. `flexShrink` lets a long byline wrap beside
 * the picture instead of running past the column, and the minimum height keeps a one-line link
 * easy to press.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: Spacing.lg, paddingTop: Spacing.sm },
  picture: { width: 24, height: 24, borderRadius: 12, backgroundColor: Colors.Background.Skeleton },
  link: { flexShrink: 1, minHeight: MIN_TOUCH_TARGET, justifyContent: 'center' },
  separator: { height: 1, marginTop: Spacing.sm, marginBottom: Spacing.xs, backgroundColor: SEPARATOR_COLOR },
});
