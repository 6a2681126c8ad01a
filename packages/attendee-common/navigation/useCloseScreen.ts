import { useContext } from 'react';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';

/** Closes the native container of the root; without one it does nothing. */
export function useCloseScreen() {
  const identifier = useContext(IdentifierContext);
  return () => {
    if (identifier) NativeNavigation.close(identifier);
  };
}
