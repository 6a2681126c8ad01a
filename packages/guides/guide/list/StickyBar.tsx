/*
 * Draws a bar with back, title, share and save that lies over the top of the list and moves
 * vertically with an animated offset. The parent owns both the offset and isShown; the bar stays
 * mounted when out of view, and isShown merely decides whether assistive technology can reach it.
 */
import { useT } from 'attendee-common';
import { HStack, icons, Text } from 'pellucine';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DisplayGuide } from '../../data/model/Guide';
import { Colors } from '../../styles/Colors';
import { Spacing } from '../../styles/Spacing';
import { fonts } from '../../styles/themeTokens';
import { guideLabels } from '../guideLabels';
import { IconButton } from '../IconButton';
import { GuideListViewTestId } from './GuideListViewTestId';
import { SaveGuideButton, ShareGuideButton } from './guideButtons';
import { SEPARATOR_COLOR } from './owner/GuideOwnerAttribution';

interface Props {
  /**
   * Undefined while loading: the title is then blank and the save button ignores presses.
   */
  guide?: DisplayGuide;
  /**
   * An Animated.Value rather than a number, so the bar can move without a render for each step.
   */
  offset: Animated.Value;
  isShown: boolean;
  onBack: () => void;
  onShareGuide: () => void;
  onSaveGuide: (guide: DisplayGuide) => void;
}

/**
 * The top inset is padding, not a margin, so the bar's background also fills the area behind the
 * status bar.
 */
export function StickyBar({ guide, offset, isShown, onBack, onShareGuide, onSaveGuide }: Props) {
  const t = useT();
  const insets = useSafeAreaInsets();
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[styles.bar, { paddingTop: insets.top, transform: [{ translateY: offset }] }]}
    >
      <HStack alignItems="center" space="lg" px={Spacing.lg} py={Spacing.md}>
        <IconButton
          testID={GuideListViewTestId.Navigation.BackAlternate}
          accessibilityLabel={guideLabels.back(t)}
          icon={icons.custom.ArrowChevronLeftLarge}
          iconSize={ICON_SIZE}
          iconColor="black"
          onPress={onBack}
        />
        <Text flex={1} size="lg" fontFamily={fonts.medium} isTruncated>
          {guide?.name}
        </Text>
        <HStack space="2xl">
          <ShareGuideButton
            testID={GuideListViewTestId.Jubrel.ShareAlt}
            size={ICON_SIZE}
            onShare={onShareGuide}
          />
          <SaveGuideButton
            testID={GuideListViewTestId.Jubrel.SaveAlt}
            size={ICON_SIZE}
            accessibilityRole="link"
            guide={guide}
            onSaveGuide={onSaveGuide}
          />
        </HStack>
      </HStack>
    </Animated.View>
  );
}

/**
 * Shared by the three icons so that they line up.
 */
const ICON_SIZE = 20;

/**
 * Absolute positioning keeps the bar out of the layout, so showing it doesn't push the rows down.
 * It needs its own opaque background because rows scroll beneath it.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.Background.Primary,
    borderBottomWidth: 1,
    borderBottomColor: SEPARATOR_COLOR,
  },
});
