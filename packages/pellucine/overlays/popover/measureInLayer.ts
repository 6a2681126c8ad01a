import { Platform, type View } from 'react-native';
import type { Metrics } from 'react-native-safe-area-context';
import type { Rect } from './placeBeside';

/**
 * Where a view of the screen lies in the layer above it. Both cover the window; Android counts the view's place
 * from below the status bar.
 */
export function measureInLayer(view: View, { insets }: Metrics, onMeasured: (rect: Rect) => void) {
  const above = Platform.OS === 'android' ? insets.top : 0;
  view.measureInWindow((x, y, width, height) => onMeasured({ x, y: y + above, width, height }));
}
