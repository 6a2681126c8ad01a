import { PressShield, type PressShieldHandle, useIsCovered } from 'pellucine';
import { createContext, type ReactNode, type RefObject, use, useLayoutEffect, useRef, useState } from 'react';

interface Props {
  /** What stands in each place: the ids of a list's rows, or the state of a single button. */
  items: readonly unknown[];
  /** By how many places the last change has moved the items in sight, where a list scrolls along with them. */
  scrolledPlaces?: RefObject<number>;
  children: ReactNode;
}

type ItemShields = Map<unknown, RefObject<PressShieldHandle | null>>;
const ItemShieldsContext = createContext<ItemShields | undefined>(undefined);

/**
 * Around what can change under the user's finger, as the rows of a list do when one is removed. What has taken the place
 * of something else doesn't get the next of several fast taps.
 */
export function ChangeShield({ items, scrolledPlaces, children }: Props) {
  const shield = useRef<PressShieldHandle>(null);
  const [itemShields] = useState<ItemShields>(() => new Map());
  const shown = useRef(items);
  const isCovered = useIsCovered();

  // The next touch may come before a passive effect.
  useLayoutEffect(() => {
    const former = shown.current;
    const scrolled = scrolledPlaces?.current ?? 0;
    const replacing = items.filter((item, place) => {
      const formerPlace = place - scrolled;
      return formerPlace in former && former[formerPlace] !== item;
    });
    shown.current = items;
    // Touches on a sheet also reach the shield around the row or header that declares it.
    if (replacing.length === 0 || isCovered()) return;
    shield.current?.contentChanged('moved');
    for (const item of replacing) itemShields.get(item)?.current?.contentChanged('displaced');
  }, [items, scrolledPlaces, itemShields, isCovered]);

  return (
    <PressShield ref={shield}>
      <ItemShieldsContext value={itemShields}>{children}</ItemShieldsContext>
    </PressShield>
  );
}

/**
 * Around one of the items of a `ChangeShield`, where a press on the wrong one does harm. It takes no press at all just
 * after it has taken the place of another, as when a list is refreshed. `FlashList` gives one to each row.
 */
export function ShieldedItem({ item, children }: { item: unknown; children: ReactNode }) {
  const shield = useRef<PressShieldHandle>(null);
  const itemShields = use(ItemShieldsContext);

  useLayoutEffect(() => {
    itemShields?.set(item, shield);
    return () => void itemShields?.delete(item);
  }, [item, itemShields]);

  return <PressShield ref={shield}>{children}</PressShield>;
}

/** For what stands above the items and moves them all, as a list's header does that grows. Call the returned function then. */
export function useItemsMoved() {
  const itemShields = use(ItemShieldsContext);
  const isCovered = useIsCovered();
  return () => {
    if (isCovered()) return;
    for (const shield of itemShields?.values() ?? []) shield.current?.contentChanged('displaced');
  };
}
