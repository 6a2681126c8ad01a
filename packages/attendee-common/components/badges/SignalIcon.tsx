import { decorative, type IconComponent } from 'pellucine';
import { StyleSheet, View } from 'react-native';

interface Props {
  icon: IconComponent;
  color: string;
  /** The edge of the box that the icon stands in. */
  box: number;
  size: number;
}

/** An icon at a size between those of the design system, in the middle of its box. */
export function SignalIcon({ icon: Icon, color, box, size }: Props) {
  return (
    <View style={[styles.box, { width: box, height: box }]}>
      <Icon {...decorative} testID="icon" size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
