/*
 * Turns a drag that begins at the top of a list into a call of `onRefresh`, and shows a sign
 * meanwhile. An effect finds the list as the parent of the rendered element and attaches the
 * listeners to it. They report the length of the pull in pixels into state, which fades the sign
 * in, and its end to a handler that decides whether to refresh.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  enabled?: boolean;
}

const PULL_LENGTH = 80;

/** Pulling a list down at its top, with a finger or the mouse. The list is the element around this one. */
export function RefreshControl({ refreshing, onRefresh, enabled = true }: RefreshControlProps) {
  const place = useRef<HTMLDivElement>(null);
  const [pulled, setPulled] = useState(0);

  // The effect below runs once, so an effect event is what lets its listeners see the current
  // props.
  const release = useEffectEvent((length: number) => {
    setPulled(0);
    if (length >= PULL_LENGTH && enabled && !refreshing) onRefresh?.();
  });
  useEffect(() => {
    const list = place.current?.parentElement;
    return list ? followPulls(list, setPulled, length => release(length)) : undefined;
  }, []);

  const isShown = refreshing || (enabled && pulled > 0);
  return (
    <div ref={place} style={styles.place}>
      {isShown && (
        <div
          role="progressbar"
          aria-label={refreshing ? 'Refreshing' : 'Pull to refresh'}
          style={{ ...styles.sign, opacity: refreshing ? 1 : Math.min(pulled / PULL_LENGTH, 1) }}
        />
      )}
    </div>
  );
}

function followPulls(list: HTMLElement, move: (length: number) => void, end: (length: number) => void) {
  const listening = new AbortController();
  const { signal } = listening;
  // Undefined while no pull is under way, also when the press began with the list scrolled down.
  let start: number | undefined;
  let length = 0;

  const begin = (y = 0) => {
    start = list.scrollTop <= 0 ? y : undefined;
    // The length outlives the release, because the click that follows still reads it; only the
    // next press resets it.
    length = 0;
  };
  const follow = (y = 0) => {
    if (start === undefined) return;
    // Pressed at 200 and moved to 260, this gives 60: an opacity of 0.75, and no refresh yet.
    length = Math.max(0, y - start);
    move(length);
  };
  const release = () => {
    if (start === undefined) return;
    start = undefined;
    end(length);
  };
  list.addEventListener('mousedown', event => begin(event.clientY), { signal });
  // On the window, so that a drag goes on and ends outside the list, too.
  window.addEventListener('mousemove', event => follow(event.clientY), { signal });
  window.addEventListener('mouseup', release, { signal });
  list.addEventListener('touchstart', event => begin(event.touches[0]?.clientY), { signal, passive: true });
  list.addEventListener('touchmove', event => follow(event.touches[0]?.clientY), { signal, passive: true });
  list.addEventListener('touchend', release, { signal });
  list.addEventListener('touchcancel', release, { signal });
  // What lies under the pointer has been pulled, not pressed.
  list.addEventListener('click', event => length > 10 && event.stopPropagation(), { signal, capture: true });
  return () => listening.abort();
}

const styles = {
  place: { position: 'sticky', top: 0, height: 0, zIndex: 1 },
  sign: {
    width: 20,
    height: 20,
    margin: '12px auto',
    boxSizing: 'border-box',
    border: '3px solid #b8b8b8',
    borderTopColor: '#333',
    borderRadius: '50%',
  },
} satisfies Record<string, CSSProperties>;
