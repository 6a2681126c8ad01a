import { useIsFocused } from '@react-navigation/native';
import { useContainerFocus } from 'attendee-common';

/** Whether the user looks at the screen: its root is in front, and nothing in the stack covers it. */
export function useIsInView(initially = true): boolean {
  const isRootInFront = useContainerFocus(initially);
  return useIsFocused() && isRootInFront;
}
