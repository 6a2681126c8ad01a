/*
 * Lays out the square at the top of the list: a background over the whole area, a back button at
 * the upper left, and a row with the title and the toggle along the bottom. The callers supply the
 * three slots as nodes, while the button and all spacing are fixed here.
 */
import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../../../styles/Colors';
import { Spacing } from '../../../styles/Spacing';
import { guideLabels } from '../../guideLabels';
import { IconButton } from '../../IconButton';
import { GuideListViewTestId } from '../GuideListViewTestId';

interface Props {
  background: ReactNode;
  title: ReactNode;
  toggle: ReactNode;
  /**
   * Hides the row by opacity, not by leaving it out, so that its text is still laid out;
   * `aria-hidden` keeps it from screen readers.
   */
  hidesTitleRow?: boolean;
  onBack: () => void;
}

/** Shared by the header and its skeleton, so that the title breaks at the same places in both. */
export function HeaderFrame({ background, title, toggle, hidesTitleRow = false, onBack }: Props) {
  const t = useT();
  // The background reaches the top edge of the square, so the button's margin adds the top inset
  // to keep it below the status bar.
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.square}>
      <View style={StyleSheet.absoluteFill}>{background}</View>
      <IconButton
        testID={GuideListViewTestId.Navigation.Back}
        accessibilityLabel={guideLabels.back(t)}
        icon={icons.custom.ArrowChevronLeftLarge}
        iconSize={20}
        iconColor="black"
        style={[styles.back, { marginTop: insets.top + Spacing.sm }]}
        onPress={onBack}
      />
      <View aria-hidden={hidesTitleRow} style={[styles.titleRow, hidesTitleRow && styles.invisible]}>
        <View style={styles.title}>{title}</View>
        {toggle}
      </View>
    </View>
  );
}

/**
 * A width of 390 gives a height of 390. The background is absolutely positioned, so
 * `space-between` only has to part the button from the title row.
 */
const styles = StyleSheet.create({
  square: { width: '100%', aspectRatio: 1, justifyContent: 'space-between' },
  back: {
    alignSelf: 'flex-start',
    marginLeft: Spacing.lg,
    padding: Spacing.sm,
    borderRadius: 18,
    backgroundColor: Colors.Background.White,
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacing.xl,
    paddingHorizontal: Spacing.lg,
    paddingVertical: Spacing.xl,
  },
  title: { flex: 1, paddingRight: Spacing.lg },
  invisible: { opacity: 0 },
});
