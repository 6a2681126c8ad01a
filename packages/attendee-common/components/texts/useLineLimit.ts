import { useWindowDimensions } from 'react-native';

/** The `numberOfLines` of a text that may be cut. A user who needs larger type gets all of it. */
export function useLineLimit(lines: number) {
  return useWindowDimensions().fontScale > 1 ? undefined : lines;
}
