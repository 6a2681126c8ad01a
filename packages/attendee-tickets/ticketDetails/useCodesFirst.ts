import { useWindowDimensions } from 'react-native';

/** Where a small screen or large type leaves no room for a whole code below the event's date and title. */
export function useCodesFirst() {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale < SHORT;
}

const SHORT = 600;
