/*
 * Renders the button below a shortened list that shows the rest of it or hides it again. It holds
 * no state: the parent passes the current state with a matching title, and flips it in `onPress`.
 */
import { color, font, useContentMoved } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, Text } from 'react-native';
import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';

interface Props {
  title: string;
  /**
   * The state before the press. True therefore gives the upward chevron and the "show-less-button"
   * test ID.
   */
  isExpanded: boolean;
  onPress: () => void;
}

export function ShowAllToggle({ title, isExpanded, onPress }: Props) {
  const contentMoved = useContentMoved();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={isExpanded ? 'show-less-button' : 'show-all-button'}
      onPress={() => {
        // React batches the parent's state update, so `contentMoved` is called before the list has
        // rendered at its new length.
        onPress();
        contentMoved();
      }}
      style={styles.button}
    >
      <Text style={styles.title}>{title}</Text>
      <PellucineIcon
        as={isExpanded ? icons.custom.ArrowChevronUp : icons.custom.ArrowChevronDown}
        size="lg"
        aria-hidden
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: MIN_TOUCH_SIZE,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  title: { fontFamily: font.family.bold, fontSize: 15, color: color.text.corefgBase },
});
