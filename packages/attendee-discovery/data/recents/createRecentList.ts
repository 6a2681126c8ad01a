import { fireAndForget, storage } from 'attendee-common';

interface RecentListFormat<Item> {
  key: string;
  parse(text: string): Item[];
  serialize(items: Item[]): string;
  isSame(a: Item, b: Item): boolean;
}

const MAX_ITEMS = 7;

/**
 * A stored list, newest first, that a user finds again after a sign-out. Operations run in turn, so that none undoes
 * another.
 */
export function createRecentList<Item>({ key, parse, serialize, isSame }: RecentListFormat<Item>) {
  let last: Promise<unknown> = Promise.resolve();

  function inTurn(operation: (items: Item[]) => Item[]): Promise<Item[]> {
    const result = last.then(async () => {
      const text = await storage.get(key);
      return operation(text ? parse(text) : []);
    });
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
    read: () => inTurn(items => items),
    save: (item: Item) => inTurn(items => store([item, ...without(items, item)].slice(0, MAX_ITEMS))),
    remove: (item: Item) => inTurn(items => (items.length > 0 ? store(without(items, item)) : items)),
  };
}
