import { StyleSheet, View } from 'react-native';
import { TICKETS_BACKGROUND } from '../ticketsBackground';

/** The edge of the card on which a notch sits. */
export const DetailOrientation = { BOTTOM: 0, TOP: 1 } as const;

export type DetailOrientation = (typeof DetailOrientation)[keyof typeof DetailOrientation];

interface Props {
  diameter: number;
  orientation: DetailOrientation;
}

/** A notch: a circle in the colour of the screen, of which a fifth reaches into the card. */
export function TicketCardRoundDetail({ diameter, orientation }: Props) {
  const outside = -0.8 * diameter;
  const edge = orientation === DetailOrientation.TOP ? { top: outside } : { bottom: outside };
  return (
    <View pointerEvents="none" style={[styles.strip, { height: diameter }, edge]}>
      <View style={[styles.circle, { width: diameter, height: diameter, borderRadius: diameter / 2 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  circle: {
    backgroundColor: TICKETS_BACKGROUND,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.06,
    shadowRadius: 2,
  },
});
