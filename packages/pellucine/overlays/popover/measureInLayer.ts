import { Platform, type ViewInstance } from 'react-native';
import type { Rect } from './placeBeside';

/**
 * Where a view lies in the layer above it. The layer covers the window; Android tells the view's place only from the
 * top of its own root, whose frame is given.
 */
export function measureInLayer(view: ViewInstance, root: Rect, onMeasured: (rect: Rect) => void) {
  if (Platform.OS === 'android') {
    view.measure((_x, _y, width, height, pageX, pageY) =>
      onMeasured({ x: root.x + pageX, y: root.y + pageY, width, height }),
    );
  } else {
    view.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
  }
}
