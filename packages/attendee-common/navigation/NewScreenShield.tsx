import { PressShield, type PressShieldHandle } from 'pellucine';
import { type ReactNode, useRef } from 'react';
import { useScreenChanges } from './useScreenChanges';

/** Keeps the second tap of a double tap from the screen that the first one has opened. */
export function NewScreenShield({ children }: { children: ReactNode }) {
  const shield = useRef<PressShieldHandle>(null);
  useScreenChanges(change => shield.current?.contentChanged(change));
  return <PressShield ref={shield}>{children}</PressShield>;
}
