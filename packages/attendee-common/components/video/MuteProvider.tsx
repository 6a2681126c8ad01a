/*
 * Keeps one muted flag in state and shares it through context, so that `useMute` callers beneath
 * the same provider read and flip the same value.
 */
import { createContext, type ReactNode, use, useState } from 'react';

interface Mute {
  isMuted: boolean;
  toggleMute: () => void;
}

export const MuteContext = createContext<Mute | undefined>(undefined);

/** One switch for the sound of all videos inside. They start without. */
export function MuteProvider({ children }: { children: ReactNode }) {
  const [isMuted, setIsMuted] = useState(true);
  // Works from the latest state, so two calls before the next render cancel each other out.
  const toggleMute = () => setIsMuted(wasMuted => !wasMuted);
  return <MuteContext value={{ isMuted, toggleMute }}>{children}</MuteContext>;
}

export function useMute() {
  const mute = use(MuteContext);
  if (!mute) throw new Error('useMute must be used within a MuteProvider');
  return mute;
}
