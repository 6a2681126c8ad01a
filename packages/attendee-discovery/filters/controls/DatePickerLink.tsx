/*
 * Renders a row that can be pressed anywhere along its width to go to the date picker's route. It
 * takes no part in choosing dates and leaves tracking to the caller's `onPress`.
 */
import { useMixedLinkTo } from 'attendee-common';
import { icons, PellucineIcon, Text } from 'pellucine';
import { Pressable, StyleSheet } from 'react-native';
import { ROUTES } from '../../config/ROUTES';
import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';

interface Props {
  title: string;
  testID?: string;
  /** Called before the date picker opens. */
  onPress?: () => void;
}

export function DatePickerLink({ title, testID, onPress }: Props) {
  const linkTo = useMixedLinkTo();

  function open() {
    // This runs before the navigation, so a callback that throws keeps the picker closed.
    // RadioSection uses it to send an event.
    onPress?.();
    linkTo(ROUTES.DatePickerPanel);
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={testID}
      onPress={open}
      style={styles.row}
    >
      <Text>{title}</Text>
      <PellucineIcon as={icons.custom.ArrowChevronRight} size="xl" aria-hidden />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: MIN_TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
