import { createContext, type ReactNode, type RefObject } from 'react';

/** Slow double taps are 600 ms apart, and a phone needs half of that to slide in what the first tap has opened. */
export const DOUBLE_TAP_MS = 650;

/** How long a screen takes no presses where something has changed. Who knows the screen knows where to press next. */
export const KNOWN_SCREEN_PAUSE_MS = 400;

export interface PressShieldProps {
  ref: RefObject<PressShieldHandle | null>;
  children: ReactNode;
}

export interface PressShieldHandle {
  /** Keeps presses from the children for a while. */
  raise(milliseconds: number): void;
}

/** The nearest shield around a component. */
export const PressShieldContext = createContext<PressShieldProps['ref'] | null>(null);
