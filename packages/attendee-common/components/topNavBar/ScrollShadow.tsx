import { Divider } from 'pellucine';
import { StyleSheet } from 'react-native';
import { LinearGradient } from '../gradients/LinearGradient';
import { processLinearGradientColors } from '../gradients/processLinearGradientColors';
import { Fade } from './Fade';

interface Props {
  /** Whether something has been scrolled below the bar. */
  isShown: boolean;
  /** The bottom edge of the bar. */
  top: number;
}

const colors = processLinearGradientColors(['rgba(0, 0, 0, 0.05)', 'rgba(0, 0, 0, 0)']);

/** The edge that a bar gets once the page has moved below it. */
export function ScrollShadow({ isShown, top }: Props) {
  return (
    <Fade isShown={isShown} pointerEvents="none" style={[styles.shadow, { top }]}>
      <Divider />
      <LinearGradient colors={colors} style={styles.gradient} />
    </Fade>
  );
}

const styles = StyleSheet.create({
  shadow: { position: 'absolute', left: 0, right: 0, zIndex: 999 },
  gradient: { height: 2 },
});
