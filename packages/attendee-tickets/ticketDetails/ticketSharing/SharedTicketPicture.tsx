import type { ReactNode, Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { TICKETS_BACKGROUND } from '../../screenFrame/ticketsBackground';

interface Props {
  /** What is captured. */
  ref: Ref<ViewInstance>;
  children: ReactNode;
}

/** Draws a ticket where nobody sees it, to be shared as a picture. */
export function SharedTicketPicture({ ref, children }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.outOfSight} pointerEvents="none" aria-hidden>
      {/* Android would leave out a view that draws nothing of its own, and there would be nothing to capture. */}
      <View ref={ref} collapsable={false} style={[styles.picture, { width }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // To the right or below, a browser would let the screen scroll there.
  outOfSight: { position: 'absolute', left: -9999, top: -9999 },
  picture: { padding: 16, backgroundColor: TICKETS_BACKGROUND },
});
