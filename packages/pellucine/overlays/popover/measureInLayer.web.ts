import type { View } from 'react-native';
import type { Metrics } from 'react-native-safe-area-context';
import type { Rect } from './placeBeside';

/** What `measureInLayer.ts` describes; in a browser the layer covers the phone, which may be a part of the page. */
export function measureInLayer(view: View, { frame }: Metrics, onMeasured: (rect: Rect) => void) {
  view.measureInWindow((x, y, width, height) =>
    onMeasured({ x: x - frame.x, y: y - frame.y, width, height }),
  );
}
