import type { Insets } from 'react-native';

const MIN_TOUCH_TARGET = 44;
const MIN_CONTENT_SIZE = 16;

/** The hit slop that grows a small control's touch target to 44 points. */
export function hitSlopFor(style: Record<string, unknown>): { hitSlop?: Insets } {
  const width = style.width ?? style.minWidth ?? paddedSize(style, 'Horizontal', 'Left', 'Right');
  const height = style.height ?? style.minHeight ?? paddedSize(style, 'Vertical', 'Top', 'Bottom');
  const horizontal = slopPerSide(width);
  const vertical = slopPerSide(height);
  if (horizontal + vertical === 0) return {};
  return { hitSlop: { top: vertical, bottom: vertical, left: horizontal, right: horizontal } };
}

/** Estimates the size of a padded control that holds a line of text or a small icon. */
function paddedSize(style: Record<string, unknown>, both: string, before: string, after: string) {
  const either = style[`padding${both}`] ?? style.padding;
  const paddings = [before, after].map(side => style[`padding${side}`] ?? either);
  return paddings.every(padding => typeof padding === 'number')
    ? paddings.reduce((sum, padding) => sum + padding, MIN_CONTENT_SIZE)
    : undefined;
}

function slopPerSide(size: unknown) {
  return typeof size === 'number' ? Math.max(0, (MIN_TOUCH_TARGET - size) / 2) : 0;
}
