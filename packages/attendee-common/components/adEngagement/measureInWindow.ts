/*
 * Gathers the four numbers of React Native's measurement callback into one rectangle, in the
 * window's coordinates.
 */
import type { ViewInstance } from 'react-native';

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

export function measureInWindow(view: ViewInstance, onMeasured: (rect: Rect) => void) {
  view.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
}
