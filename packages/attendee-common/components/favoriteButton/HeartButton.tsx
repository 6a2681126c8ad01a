import { decorative, icons, Pressable } from 'pellucine';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';

interface Props {
  isSaved: boolean;
  onPress: () => void;
}

/** The heart of an event. Memoised: it stands on every card of every list. */
export const HeartButton = memo(function HeartButton({ isSaved, onPress }: Props) {
  const t = useT();
  const Heart = isSaved ? icons.custom.ToggleHeartOn : icons.custom.ToggleHeartOff;
  return (
    <Pressable
      testID="favorite-button"
      accessibilityRole="button"
      accessibilityLabel={isSaved ? t('Remove from favorites') : t('Add to favorites')}
      accessibilityHint={t('Tap to toggle favorite status')}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={styles.button}
      $active-opacity={0.5}
    >
      <Heart {...decorative} testID="heart-icon" size={22} color={color.background.fgBase} />
    </Pressable>
  );
});

/** On the left, there is something else to press on every card: "Share", the user's friends or the event itself. */
const HIT_SLOP = { top: 13, right: 13, bottom: 13, left: 0 };

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
