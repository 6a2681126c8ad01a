import { createContext, useContext } from 'react';

/** Whether the host shows the root's container; undefined until it has said either, and outside a container. */
export const ContainerFocusContext = createContext<boolean | undefined>(undefined);

/**
 * Whether the host shows the root's container; `initially` holds until it has said either.
 * For analytics events: `useMixedFocusEffect` runs an effect twice for one focus, which would double them.
 */
export function useContainerFocus(initially = true): boolean {
  return useContext(ContainerFocusContext) ?? initially;
}
