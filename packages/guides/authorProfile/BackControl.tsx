/*
 * Renders a back button as tall as the top bar and hands each press to the callback it was given,
 * so where "back" leads is up to the caller. The chevron has no text, so the accessibility label
 * supplies what a screen reader announces.
 */
import { color, TOP_BAR_HEIGHT, useT } from 'attendee-common';
import { icons, PellucineIcon, Pressable } from 'pellucine';
import { StyleSheet } from 'react-native';
import { guideLabels } from '../guide/guideLabels';
import { Spacing } from '../styles/Spacing';
import { ProfileScreenTestId } from './ProfileScreenTestId';

export function BackControl({ onBack }: { onBack: () => void }) {
  const t = useT();
  return (
    <Pressable
      testID={ProfileScreenTestId.Navigation.Back}
      accessibilityRole="button"
      accessibilityLabel={guideLabels.back(t)}
      onPress={onBack}
      style={styles.control}
    >
      <PellucineIcon as={icons.custom.ArrowChevronLeftLarge} size={20} color={color.text.secondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  control: {
    height: TOP_BAR_HEIGHT,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingLeft: Spacing.lg,
  },
});
