import { PressShield, type PressShieldHandle } from 'pellucine';
import { type ReactNode, useRef } from 'react';
import { useScreenChanges } from './useScreenChanges';

/** A screen that has just come into sight takes no presses: they were meant for the one before. */
export function NewScreenShield({ children }: { children: ReactNode }) {
  const shield = useRef<PressShieldHandle>(null);
  useScreenChanges(pauseMs => shield.current?.raise(pauseMs));
  return <PressShield ref={shield}>{children}</PressShield>;
}
