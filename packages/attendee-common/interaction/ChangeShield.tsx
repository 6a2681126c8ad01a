import { PressShield, type PressShieldHandle, useIsCovered } from 'pellucine';
import { type ReactNode, useLayoutEffect, useRef } from 'react';

interface Props {
  /** What stands in each place: the ids of a list's rows, or the state of a single button. */
  items: readonly unknown[];
  children: ReactNode;
}

/**
 * Around what can change under the user's finger, as the rows of a list do when one is removed. What has taken the place
 * of something else doesn't get the next of several fast taps.
 */
export function ChangeShield({ items, children }: Props) {
  const shield = useRef<PressShieldHandle>(null);
  const shown = useRef(items);
  const isCovered = useIsCovered();

  // The next touch may come before a passive effect.
  useLayoutEffect(() => {
    const isReplaced = shown.current.some((item, place) => place < items.length && item !== items[place]);
    shown.current = items;
    // Touches on a sheet also reach the shield around the row or header that declares it.
    if (isReplaced && !isCovered()) shield.current?.contentChanged('moved');
  }, [items, isCovered]);

  return <PressShield ref={shield}>{children}</PressShield>;
}
