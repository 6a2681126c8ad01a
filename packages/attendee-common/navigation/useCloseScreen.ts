import { useContext } from 'react';
import { usePressGuard } from '../interaction/usePressGuard';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';

/** Closes the native container of the root; without one it does nothing. */
export function useCloseScreen() {
  const identifier = useContext(IdentifierContext);
  // The container takes presses until it has slid out.
  return usePressGuard(() => {
    if (identifier) NativeNavigation.close(identifier);
  });
}
