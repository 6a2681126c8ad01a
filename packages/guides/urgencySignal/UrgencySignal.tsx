/*
 * Shows a signal as a small pill with an icon and a text in capitals. The conversion supplies the
 * content and colours, and this component the layout.
 */
import { useT } from 'attendee-common';
import { Text } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { Sizes } from '../styles/Sizes';
import { Spacing } from '../styles/Spacing';
import { fonts } from '../styles/themeTokens';
import { convertSignalData, type Signal } from './convertSignalData';

interface Props {
  status: Signal;
  /**
   * Applies to the text; the icon's size is fixed by the conversion.
   */
  fontSize: number;
  testID?: string;
}

export function UrgencySignal({ status, fontSize, testID }: Props) {
  const t = useT();
  // Throws while rendering if the signal is unknown.
  const { icon, backgroundColor, textColor, text } = convertSignalData(status, t);
  return (
    <View testID={testID} style={[styles.pill, { backgroundColor }]}>
      {icon}
      <Text
        fontFamily={fonts.bold}
        color={textColor}
        letterSpacing="$lg"
        textTransform="uppercase"
        fontSize={fontSize}
      >
        {text}
      </Text>
    </View>
  );
}

/**
 * The shadow's strength lies in the alpha of its colour, hence the opacity of 1. `elevation` gives
 * Android its shadow, as the offset and radius are for iOS.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxs,
    padding: Spacing.xxs,
    borderRadius: Sizes.radius.xs,
    shadowColor: 'rgba(0, 0, 0, 0.03)',
    shadowOpacity: 1,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    elevation: 2,
  },
});
