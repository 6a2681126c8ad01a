import { useWindowDimensions } from 'react-native';

/**
 * What a long word takes up in the title of a small card. As the text's `flexBasis` in a row that wraps, it moves the
 * text below the picture where words would be broken beside it.
 */
export const useLongWordWidth = () => 90 * useWindowDimensions().fontScale;
