/*
 * Draws one filter pill and, when the filter has values, a clear button beside its label. Pressing
 * the label hands the whole filter to the caller, while clearing hands over only its name. The
 * pill keeps no state of its own, so its look follows the filter it is given.
 */
import { color, font, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { FilterKey, FilterListItem } from './FilterKeys';
import { getFilterDisplayLabel } from './filterLabels';
import { isSet } from './filterList';

interface Props {
  filter: FilterListItem;
  onSelect: (filter: FilterListItem) => void;
  onClear: (name: FilterKey) => void;
}

/** Two sibling buttons: a screen reader can't reach a button inside another. */
export function FilterPill({ filter, onSelect, onClear }: Props) {
  const t = useT();
  const { selectedValues } = filter;
  // The translated name is for display and for the clear button's label. The callbacks get the
  // untranslated one, which serves as a key elsewhere.
  const name = t(filter.name);
  // This one flag drives the fill, the text color, the padding and the presence of the clear
  // button, so they can't disagree.
  const selected = isSet(filter);

  return (
    <View style={[styles.pill, selected && styles.filled]}>
      <Pressable
        accessibilityRole="button"
        aria-selected={selected}
        hitSlop={HIT_SLOP}
        onPress={() => onSelect(filter)}
        style={({ pressed }) => [styles.select, selected && styles.beforeClear, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={[styles.text, selected && styles.filledText]}>
          {getFilterDisplayLabel(selectedValues, name)}
        </Text>
      </Pressable>
      {selected && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Clear {name} filter', {
            name,
            _comment: 'Button that removes one search filter',
          })}
          hitSlop={CLEAR_HIT_SLOP}
          onPress={() => onClear(filter.name)}
          style={({ pressed }) => [styles.clear, pressed && styles.pressed]}
        >
          <PellucineIcon as={icons.custom.ActionClear} size="xs" color={color.text.white} aria-hidden />
        </Pressable>
      )}
    </View>
  );
}

/** Both buttons are 38 points high, and the one that clears is 38 wide. This makes 44. */
const HIT_SLOP = { top: 3, bottom: 3 };
/**
 * The extra width is all on the right, since slop on the left would reach into the label's button.
 */
const CLEAR_HIT_SLOP = { ...HIT_SLOP, right: 6 };

/**
 * The label's button is 38 points high because a line of 20 has 9 of padding above and below, and
 * the clear button stretches to match it in the row. A change to either number means a change to
 * the hit slop.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    borderRadius: 999,
    borderWidth: 1,
    borderColor: color.border.coreBorderStrong,
    backgroundColor: color.background.surface,
  },
  filled: { borderColor: color.text.corefgBase, backgroundColor: color.text.corefgBase },
  select: { justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 9 },
  beforeClear: { paddingRight: 0 },
  clear: { justifyContent: 'center', paddingLeft: 8, paddingRight: 12 },
  pressed: { opacity: 0.6 },
  text: {
    fontFamily: font.family.bold,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
    color: color.text.corefgBase,
  },
  filledText: { color: color.text.white },
});
