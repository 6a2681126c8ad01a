import type { ViewInstance } from 'react-native';
import type { Rect } from './placeBeside';

/** What `measureInLayer.ts` describes; in a browser the layer covers the root, which may be a part of the page. */
export function measureInLayer(view: ViewInstance, root: Rect, onMeasured: (rect: Rect) => void) {
  view.measureInWindow((x, y, width, height) => onMeasured({ x: x - root.x, y: y - root.y, width, height }));
}
