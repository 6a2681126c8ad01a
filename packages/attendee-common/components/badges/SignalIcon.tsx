import { type IconComponent, PellucineIcon } from 'pellucine';
import { StyleSheet, View } from 'react-native';

interface Props {
  icon: IconComponent;
  color: string;
  /** The edge of the box that the icon stands in. */
  box: number;
  size: number;
}

/** An icon at a size between those of the design system, in the middle of its box. */
export function SignalIcon({ icon, color, box, size }: Props) {
  return (
    <View style={[styles.box, { width: box, height: box }]}>
      <PellucineIcon testID="icon" as={icon} size={size} color={color} fill={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
