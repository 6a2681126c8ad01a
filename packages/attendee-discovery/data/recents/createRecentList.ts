import { fireAndForget, storage, whileSameAccount } from 'attendee-common';

interface RecentListFormat<Item> {
  key: string;
  parse(text: string): Item[];
  serialize(items: Item[]): string;
  isSame(a: Item, b: Item): boolean;
}

const MAX_ITEMS = 7;

/**
 * A stored list, newest first, that a user finds again after a sign-out. Updates run in turn, so that none undoes
 * another.
 */
export function createRecentList<Item>({ key, parse, serialize, isSame }: RecentListFormat<Item>) {
  let last: Promise<unknown> = Promise.resolve();

  async function load(): Promise<Item[]> {
    const text = await storage.get(key);
    return text ? parse(text) : [];
  }

  /** Rejects if the user changes meanwhile: the next one must not get this list. */
  function update(change: (items: Item[]) => Item[]): Promise<Item[]> {
    const result = whileSameAccount(last.then(load)).then(change);
    last = result.catch(() => undefined);
    return result;
  }

  /** Nobody waits for the write; the storage holds later reads back until it has ended. */
  function store(items: Item[]) {
    fireAndForget(`Error storing ${key}`, () => storage.setForUser(key, serialize(items)));
    return items;
  }

  const without = (items: Item[], item: Item) => items.filter(other => !isSame(other, item));

  return {
    read: () => last.then(load),
    save: (item: Item) => update(items => store([item, ...without(items, item)].slice(0, MAX_ITEMS))),
    remove: (item: Item) => update(items => (items.length > 0 ? store(without(items, item)) : items)),
  };
}
