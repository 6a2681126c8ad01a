import { createContext, Fragment, memo, type ReactNode, use, useEffect, useRef, useState } from 'react';
import type { Animated } from 'react-native';

interface PresenceProps {
  isShown: boolean;
  /** Whether the children stay mounted, out of sight, when they are no longer shown. They come back as they were. */
  isKept?: boolean;
  children: ReactNode;
}

/**
 * Draws its children while they are shown, and after that for as long as something in them is still moving out.
 * Meanwhile they stay as they were: what a screen empties when it closes a sheet must not empty before one's eyes.
 */
export function Presence({ isShown, isKept = isShown, children }: PresenceProps) {
  const [isThere, setIsThere] = useState(isShown);
  const [isMounted, setIsMounted] = useState(isShown);
  const [wasKept, setWasKept] = useState(isKept);
  const [opening, setOpening] = useState(0);
  const moving = useRef(0);
  if (isShown && !isThere) setIsThere(true);
  const staysMounted = isShown || isThere || (isMounted && isKept);
  if (staysMounted !== isMounted) setIsMounted(staysMounted);
  if (isKept !== wasKept) {
    setWasKept(isKept);
    if (isKept) setOpening(opening + 1);
  }

  function moveOut() {
    moving.current++;
    return once(() => {
      moving.current--;
      if (moving.current === 0) setIsThere(false);
    });
  }

  function move(animation: Animated.CompositeAnimation) {
    const done = isShown ? undefined : moveOut();
    animation.start(done);
    return () => {
      animation.stop();
      done?.();
    };
  }

  // The children's effects run first: by now whatever moves has said so.
  useEffect(() => {
    if (!isShown && moving.current === 0) setIsThere(false);
  }, [isShown]);

  if (!staysMounted) return null;
  return (
    <PresenceContext value={{ isShown, isThere, opening, move }}>
      <Kept isShown={isShown}>{children}</Kept>
    </PresenceContext>
  );
}

const Kept = memo(
  ({ children }: PresenceProps) => children,
  (_, { isShown }) => !isShown,
);

interface PresenceState {
  isShown: boolean;
  /** False once the children have moved out, and stay mounted to come back. */
  isThere: boolean;
  /** Changes each time that the children start anew. */
  opening: number;
  /** Starts an enter or exit animation and returns a function that stops it. The children stay until all exits end. */
  move: (animation: Animated.CompositeAnimation) => () => void;
}

const PresenceContext = createContext<PresenceState | null>(null);

export function usePresence() {
  const presence = use(PresenceContext);
  if (!presence) throw new Error('usePresence must be used within a Presence');
  return presence;
}

/**
 * The content of something that moves. Shown again while it still moves out, it starts with fresh state, as it does
 * when it is shown later; what moves stays mounted and turns round.
 */
export function FreshContent({ children }: { children: ReactNode }) {
  return <Fragment key={usePresence().opening}>{children}</Fragment>;
}

function once(action: () => void) {
  let isDone = false;
  return () => {
    if (!isDone) action();
    isDone = true;
  };
}
