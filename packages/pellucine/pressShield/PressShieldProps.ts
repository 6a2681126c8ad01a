import { createContext, type ReactNode, type RefObject } from 'react';
import type { ContentChange } from './PressJudge';

export interface PressShieldProps {
  ref: RefObject<PressShieldHandle | null>;
  children: ReactNode;
}

export interface PressShieldHandle {
  /** Something else is under the user's finger now. */
  contentChanged(change: ContentChange): void;
}

/** The outermost shield around a component. It sees all touches of its root, also those on sheets. */
export const PressShieldContext = createContext<PressShieldProps['ref'] | null>(null);
