import type { ReactNode, Ref } from 'react';

/** Slow double taps are 600 ms apart, and a phone needs half of that to slide in what the first tap has opened. */
export const DOUBLE_TAP_MS = 650;

export interface PressShieldProps {
  ref: Ref<PressShieldHandle>;
  children: ReactNode;
}

export interface PressShieldHandle {
  /** Keeps presses from the children for a while. */
  raise(milliseconds: number): void;
}
