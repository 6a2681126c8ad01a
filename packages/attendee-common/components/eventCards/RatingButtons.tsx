/*
 * Draws two thumb buttons and remembers in local state which of them is chosen, if one is. The
 * parent holds that single value and hands each button a flag and a callback, so both can't be
 * filled at once. The choice is lost when the component unmounts.
 */
import { type IconComponent, icons, PellucineIcon } from 'pellucine';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';

/** Thumbs up and thumbs down, of which one can be chosen. The choice is the card's own and goes nowhere. */
export function RatingButtons() {
  const t = useT();
  const [chosen, setChosen] = useState<'up' | 'down'>();
  // Pressing the chosen thumb clears the choice, and pressing the other one moves it: from 'up', a
  // press on up gives undefined and a press on down gives 'down'.
  const toggle = (thumb: 'up' | 'down') => setChosen(chosen === thumb ? undefined : thumb);
  return (
    <View style={styles.row}>
      <RatingButton
        icon={icons.ThumbsUpIcon}
        label={t('Rate this event positively', {
          _context: 'For accessibility purposes: label for the positive event feedback button',
        })}
        isChosen={chosen === 'up'}
        onPress={() => toggle('up')}
      />
      <RatingButton
        icon={icons.ThumbsDownIcon}
        label={t('Rate this event negatively', {
          _context: 'For accessibility purposes: label for the negative event feedback button',
        })}
        isChosen={chosen === 'down'}
        onPress={() => toggle('down')}
      />
    </View>
  );
}

interface RatingButtonProps {
  icon: IconComponent;
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Holds no state of its own. The choice shows as the icon's fill for the eye and as aria-selected
 * for a screen reader.
 */
function RatingButton({ icon, label, isChosen, onPress }: RatingButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-selected={isChosen}
      onPress={onPress}
      style={styles.button}
    >
      <PellucineIcon
        as={icon}
        size="md"
        color={color.background.fgBase}
        fill={isChosen ? color.background.fgBase : 'none'}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginLeft: -10, marginBottom: -10 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
