import { useWindowDimensions } from 'react-native';

/** In the title of a small card, at the standard text size. */
export const LONG_WORD_WIDTH = 90;

/**
 * The style of texts in a row with `flexWrap`. Where less than `width`, at the standard text size, and `extra` is left
 * beside a picture or a button, they stand on a line of their own, so that words stay whole.
 */
export function useWrappingTexts(width: number, extra = 0) {
  const { fontScale } = useWindowDimensions();
  // With a `flexShrink` in place of `maxWidth`, phones ignore the `flexBasis` of an only flexible child.
  return { flexGrow: 1, flexBasis: width * fontScale + extra, maxWidth: '100%' } as const;
}
