import type { Insets } from 'react-native';

const comfortable = 44;
const leastContent = 16;

/** How far beside a small control a touch still counts, so that a finger finds 44 points to hit. */
export function reachOf(style: Record<string, unknown>): { hitSlop?: Insets } {
  const width = style.width ?? style.minWidth ?? padded(style, 'Horizontal', 'Left', 'Right');
  const height = style.height ?? style.minHeight ?? padded(style, 'Vertical', 'Top', 'Bottom');
  const horizontal = missing(width);
  const vertical = missing(height);
  if (horizontal + vertical === 0) return {};
  return { hitSlop: { top: vertical, bottom: vertical, left: horizontal, right: horizontal } };
}

/** The extent of a padded control around a line of text or a small icon. */
function padded(style: Record<string, unknown>, both: string, before: string, after: string) {
  const either = style[`padding${both}`] ?? style.padding;
  const paddings = [before, after].map(side => style[`padding${side}`] ?? either);
  return paddings.every(padding => typeof padding === 'number')
    ? paddings.reduce((sum, padding) => sum + padding, leastContent)
    : undefined;
}

function missing(extent: unknown) {
  return typeof extent === 'number' ? Math.max(0, (comfortable - extent) / 2) : 0;
}
