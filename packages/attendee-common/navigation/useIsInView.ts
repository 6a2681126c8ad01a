import { useIsScreenInFront } from 'pellucine';
import { useContainerFocus } from './useContainerFocus';

/**
 * Whether the user looks at the screen: its root is in front, and nothing in the stack covers it. Until the host has said
 * anything of the root, `initially` stands for that.
 */
export function useIsInView(initially = true): boolean {
  const isRootInFront = useContainerFocus(initially);
  return useIsScreenInFront() && isRootInFront;
}
