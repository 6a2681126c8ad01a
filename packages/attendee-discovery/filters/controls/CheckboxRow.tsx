import { CheckboxCustom } from 'pellucine';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';

type Props = ComponentProps<typeof CheckboxCustom> & { testID: string };

/** A full-width checkbox with its label at the left. The row is high enough to need no hit slop. */
export function CheckboxRow(props: Props) {
  return <CheckboxCustom size="lg" hitSlop={0} nativeID={props.testID} style={styles.row} {...props} />;
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1, minHeight: MIN_TOUCH_SIZE, justifyContent: 'space-between', gap: 12 },
});
