/*
 * Draws a strip 5 high that fades from faint black to nothing. It lies over the top of its parent,
 * above its siblings, and lets touches through.
 */
import { LinearGradient, processLinearGradientColors } from 'attendee-common';
import { StyleSheet } from 'react-native';

/** The edge below the title while cards have moved under it. */
export const ScrollShadow = () => (
  <LinearGradient testID="scroll-shadow" colors={colors} pointerEvents="none" style={styles.strip} />
);

const colors = processLinearGradientColors(['rgba(0,0,0,0.05)', 'rgba(0,0,0,0)']);

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: 5,
    borderTopWidth: 1,
    borderTopColor: 'rgba(25, 22, 19, 0.1)',
  },
});
