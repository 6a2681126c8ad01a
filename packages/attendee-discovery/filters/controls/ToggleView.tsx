/*
 * Renders a titled setting with a description beside its switch. The description is hidden from
 * accessibility as text and given to the switch as its label, so it is not announced twice. No
 * state is kept here: the value comes from the parent and changes go back through `onToggle`.
 */
import { SwitchCustom, Text } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';
import { SectionHeader } from './SectionHeader';

interface Props {
  title: string;
  description: string;
  onToggle: (isOn: boolean) => void;
  /** The switch also follows later changes of this value. */
  initialValue: boolean;
  /**
   * A base of "online" gives "toggle-online-title", "toggle-online-description" and
   * "toggle-online-switch".
   */
  testIdBase: string;
}

export function ToggleView({ title, description, onToggle, initialValue, testIdBase }: Props) {
  return (
    <View>
      <SectionHeader title={title} titleTestID={`toggle-${testIdBase}-title`} />
      <View style={styles.row}>
        <Text testID={`toggle-${testIdBase}-description`} aria-hidden style={styles.description}>
          {description}
        </Text>
        <SwitchCustom
          testID={`toggle-${testIdBase}-switch`}
          label={description}
          value={initialValue}
          onValueChange={onToggle}
          style={styles.switch}
        />
      </View>
    </View>
  );
}

/**
 * The scale makes the switch look smaller, but a transform doesn't affect layout, so it still
 * takes up its full size in the row.
 */
const styles = StyleSheet.create({
  row: { minHeight: MIN_TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', gap: 12 },
  description: { flex: 1 },
  switch: { transform: [{ scale: 0.85 }] },
});
