/*
 * Shares one paused flag, at first false, through context, so that a change made by one
 * `useVideoPause` caller reaches the others beneath the same provider.
 */
import { createContext, type ReactNode, use, useState } from 'react';

interface VideoPause {
  /**
   * Separate from the `isPaused` prop of a tile, which stands for the user's own tap.
   */
  isPaused: boolean;
  setPaused: (isPaused: boolean) => void;
}

export const VideoPauseContext = createContext<VideoPause | undefined>(undefined);

/** Lets a screen stop the videos inside while it is hidden. */
export function VideoPauseProvider({ children }: { children: ReactNode }) {
  const [isPaused, setPaused] = useState(false);
  return <VideoPauseContext value={{ isPaused, setPaused }}>{children}</VideoPauseContext>;
}

export function useVideoPause() {
  const pause = use(VideoPauseContext);
  if (!pause) throw new Error('useVideoPause must be used within a VideoPauseProvider');
  return pause;
}
