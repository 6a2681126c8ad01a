/*
 * Draws the pill with text and an arrow or other icon that serves as a filter's button. It holds
 * no state and handles no presses; the component around it does that and says whether the filter
 * is set.
 */
import { Icon, type IconComponent } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../screenKit/texts';

interface Props {
  text: string;
  icon: IconComponent;
  isSet: boolean;
}

/** The face of a filter's button; a filter that is set has inverse colours. */
export function FilterFace({ text, icon, isSet }: Props) {
  const { core, inverse } = useSemanticColors();
  const color = isSet ? inverse.foreground.base : core.foreground.base;
  // The border of a set filter has the colour of its background, so it blends into the fill.
  const frame = isSet
    ? { backgroundColor: inverse.background.base, borderColor: inverse.background.base, borderWidth: 2 }
    : { backgroundColor: core.background.raised, borderColor: core.border.strong, borderWidth: 1 };
  return (
    <View style={[styles.face, frame]}>
      <Text size="sm" bold={isSet} isTruncated color={color} flexGrow={1} flexShrink={1}>
        {text}
      </Text>
      <Icon as={icon} size="md" color={color} />
    </View>
  );
}

/**
 * The radius is half of the minimum height, 44 / 2 = 22, which makes the ends half circles at that
 * height. Change the two together.
 */
const styles = StyleSheet.create({
  face: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 16,
    paddingRight: 12,
    borderRadius: 22,
  },
});
