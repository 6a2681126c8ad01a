import { createContext, memo, type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';

interface PresenceProps {
  isShown: boolean;
  /** Everything has moved out. */
  onGone?: () => void;
  children: ReactNode;
}

/**
 * Draws its children while they are shown, and after that for as long as something in them is still moving out.
 * Meanwhile they stay as they were: what a screen empties when it closes a sheet must not empty before one's eyes.
 */
export function Presence({ isShown, onGone, children }: PresenceProps) {
  const [wasShown, setWasShown] = useState(isShown);
  const [isLeaving, setIsLeaving] = useState(false);
  const moving = useRef(0);
  if (isShown !== wasShown) {
    setWasShown(isShown);
    setIsLeaving(!isShown);
  }

  function goSlowly() {
    moving.current++;
    return once(() => {
      moving.current--;
      if (moving.current === 0) setIsLeaving(false);
    });
  }

  // The children's effects run first: by now whatever moves has said so.
  useEffect(() => {
    if (isLeaving && moving.current === 0) setIsLeaving(false);
  }, [isLeaving]);

  const isGone = !isShown && !isLeaving;
  const tellGone = useEffectEvent(() => onGone?.());
  useEffect(() => {
    if (isGone) tellGone();
  }, [isGone]);

  if (isGone) return null;
  return (
    <PresenceContext value={{ isShown, goSlowly }}>
      <Kept isShown={isShown}>{children}</Kept>
    </PresenceContext>
  );
}

const Kept = memo(
  ({ children }: { isShown: boolean; children: ReactNode }) => children,
  (_, { isShown }) => !isShown,
);

interface PresenceState {
  isShown: boolean;
  /** Called by what moves out; the presence ends after every function that it gave has been called. */
  goSlowly: () => () => void;
}

const PresenceContext = createContext<PresenceState | null>(null);

export function usePresence() {
  const presence = use(PresenceContext);
  if (!presence) throw new Error('usePresence must be used within a Presence');
  return presence;
}

function once(action: () => void) {
  let isDone = false;
  return () => {
    if (!isDone) action();
    isDone = true;
  };
}
