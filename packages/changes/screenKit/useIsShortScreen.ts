import { useWindowDimensions } from 'react-native';

/** Whether a screen's title and its controls would take the place of what the user came for. */
export function useIsShortScreen() {
  const { height, fontScale } = useWindowDimensions();
  // At larger type the titles scroll.
  return height < 640 && fontScale <= 1;
}
