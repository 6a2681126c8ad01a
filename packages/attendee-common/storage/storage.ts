import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import {
  accountSettled,
  claimDataOf,
  currentAccount,
  followAccount,
  onUserGone,
} from '../account/accountScope';
import { Logger } from '../logger/Logger';

/**
 * Text values that survive a restart. A value is stored under its key unchanged. Its marks (when it expires, whether
 * it is cleared at sign-out, and whose it is then) are stored under a second key in the same write.
 */
export const storage = {
  async get(key: string): Promise<string | null> {
    const [entry] = await storage.multiGet([key]);
    return entry?.[1] ?? null;
  },

  /**
   * An entry that was saved for this user, to be cleared at sign-out. For consent: unlike `get`, it never returns a
   * guest's entry, or the last user's while the host is slow to name the current one.
   */
  async getOwnedBy(userId: string, key: string): Promise<string | null> {
    const [entry] = await readEntries([key]);
    return entry?.marks?.owner === userId && isReadable(entry) ? entry.value : null;
  },

  /** @param timeToLive in milliseconds; without it the entry never expires. */
  set: (key: string, value: string, timeToLive?: number, clearAtSignOut?: boolean): Promise<void> =>
    storage.multiSet([[key, value]], { timeToLive, clearAtSignOut }),

  /** For what belongs to the user and is cleared at sign-out. */
  setForSession: (key: string, value: string): Promise<void> =>
    storage.multiSet([[key, value]], { clearAtSignOut: true }),

  /**
   * For what a user finds again after a sign-out, and nobody else may see: hidden from a guest, and removed once
   * another user signs in.
   */
  setForUser: (key: string, value: string): Promise<void> =>
    writeMarked([[key, value]], { clearAtSignOut: true, outlivesSignOut: true }),

  remove: (key: string): Promise<void> => storage.multiRemove([key]),

  async getAllKeys(): Promise<string[]> {
    await lastWrite;
    const keys = new Set([...awaitingOwner.keys(), ...(await store.getAllKeys())]);
    return [...keys].filter(key => !key.startsWith(MARKS));
  },

  /** An entry that has expired or belongs to another user reads as absent. */
  async multiGet(keys: readonly string[]): Promise<[key: string, value: string | null][]> {
    let entries = await readEntries(keys);
    if (currentOwner() === undefined && entries.some(({ marks }) => marks?.owner)) {
      await accountSettled();
      entries = await readEntries(keys);
    }
    return entries.map(entry => [entry.key, isReadable(entry) ? entry.value : null]);
  },

  multiSet(entries: readonly Entry[], { timeToLive, clearAtSignOut = false }: Lifetime = {}): Promise<void> {
    const endsAt = timeToLive === undefined ? undefined : Date.now() + timeToLive;
    if (endsAt !== undefined || clearAtSignOut) return writeMarked(entries, { endsAt, clearAtSignOut });
    return inOrder(async () => {
      await store.setMany(Object.fromEntries(entries));
      for (const [key] of entries) awaitingOwner.delete(key);
      // Last, so that an interrupted write leaves a mark too many and never one too few.
      await removeMany(entries.map(([key]) => marksOf(key)));
    });
  },

  multiRemove: (keys: readonly string[]): Promise<void> =>
    inOrder(() => {
      for (const key of keys) awaitingOwner.delete(key);
      return removeMany(keys.flatMap(key => [key, marksOf(key)]));
    }),

  /**
   * Of everybody, or of one owner: then the next user may be here already, whose entries still wait for a name. Damaged
   * entries go too, since nobody can read them.
   */
  clearLogoutSensitive: (owner?: string): Promise<void> =>
    inOrder(async () => {
      if (!owner) awaitingOwner.clear();
      const found = await findSensitive();
      await removeMarked(
        found.filter(
          ({ marks }) => !marks || (!marks.outlivesSignOut && (owner ?? marks.owner) === marks.owner),
        ),
      );
    }),
};

type Entry = readonly [key: string, value: string];

interface Lifetime {
  /** In milliseconds. Without it an entry never expires. */
  timeToLive?: number;
  clearAtSignOut?: boolean;
}

interface Marks {
  endsAt?: number;
  clearAtSignOut: boolean;
  /** Waits for its owner to come back instead. */
  outlivesSignOut?: boolean;
  /** Of an entry that is cleared at sign-out. */
  owner?: string;
}

interface MarkedEntry {
  key: string;
  value: string;
  marks: Marks;
}

interface FoundEntry {
  key: string;
  value: string | null;
  /** Null when they are damaged. */
  marks?: Marks | null;
  awaitsOwner?: boolean;
}

const store = createAsyncStorage('attendee');
const MARKS = 'marks of ';
const marksOf = (key: string) => MARKS + key;

/** The owner of what is written while nobody is signed in. */
const GUEST = '';

/** Undefined until the host has named the user. */
function currentOwner(): string | undefined {
  const account = currentAccount();
  if (account.status === 'user') return account.id;
  return account.status === 'nobody' ? GUEST : undefined;
}

// A user can sign out while no screen is mounted, or while the app is not running.
followAccount((_account, change) => {
  // What was saved before the sign-in goes with the user.
  if (change === 'left') logFailure(storage.clearLogoutSensitive(GUEST));
  else if (change) logFailure(inOrder(async () => awaitingOwner.clear()));
  const ownerId = currentOwner();
  if (ownerId !== undefined) logFailure(handOver(ownerId));
});
onUserGone(userId => logFailure(storage.clearLogoutSensitive(userId)));

/**
 * Saves what has waited for its owner. Other users' entries are only hidden from a guest, because their owner may come
 * back, and are removed once a different user is known.
 */
async function handOver(ownerId: string): Promise<void> {
  await Promise.all([
    inOrder(() => save([...awaitingOwner.values()], ownerId)),
    ownerId !== GUEST && inOrder(() => takeOver(ownerId)),
  ]);
}

/** What a guest would find again becomes the user's, or it would be shown to everybody after them. */
async function takeOver(ownerId: string): Promise<void> {
  const found = await findSensitive();
  await removeMarked(found.filter(({ marks }) => marks?.owner !== ownerId && marks?.owner !== GUEST));
  const ofGuest = found.filter(({ marks }) => marks?.owner === GUEST && marks.outlivesSignOut);
  const taken = ofGuest.map(({ key, marks }) => [marksOf(key), JSON.stringify({ ...marks, owner: ownerId })]);
  if (taken.length > 0) await store.setMany(Object.fromEntries(taken));
}

async function logFailure(change: Promise<void>) {
  try {
    await change;
  } catch (error) {
    Logger.log('Logger', 'Changing the owner of the storage failed', error);
  }
}

/** A user's entries stay in memory until the host has named the user: none reaches the store without its owner. */
const awaitingOwner = new Map<string, MarkedEntry>();

function writeMarked(pairs: readonly Entry[], marks: Marks): Promise<void> {
  const entries = pairs.map(([key, value]) => ({ key, value, marks }));
  const ownerId = currentOwner();
  return inOrder(async () => {
    if (!marks.clearAtSignOut) await save(entries);
    else if (ownerId !== undefined) await save(entries, ownerId);
    else for (const entry of entries) awaitingOwner.set(entry.key, entry);
  });
}

async function save(entries: readonly MarkedEntry[], ownerId?: string): Promise<void> {
  if (entries.length === 0) return;
  for (const { key } of entries) markedKeys.add(key);
  const pairs = entries.flatMap(({ key, value, marks }) => [
    [marksOf(key), JSON.stringify({ ...marks, owner: ownerId })],
    [key, value],
  ]);
  await store.setMany(Object.fromEntries(pairs));
  for (const { key } of entries) awaitingOwner.delete(key);
}

/**
 * An entry that can't be read fails the whole batch: Android refuses each above 2 MB. Smaller and smaller batches then
 * find the others. Rejects only when none can be read.
 */
async function readEntries(keys: readonly string[]): Promise<FoundEntry[]> {
  try {
    return await readBatch(keys);
  } catch (error) {
    if (keys.length < 2) throw error;
    const middle = Math.ceil(keys.length / 2);
    const halves = [keys.slice(0, middle), keys.slice(middle)];
    const found = await Promise.all(halves.map(half => readEntries(half).catch(() => undefined)));
    if (found.every(entries => entries === undefined)) throw error;
    return halves.flatMap((half, index) => found[index] ?? withoutValues(half));
  }
}

function withoutValues(keys: readonly string[]): FoundEntry[] {
  Logger.log('Logger', 'Some stored entries could not be read', keys);
  return keys.map(key => ({ key, value: null }));
}

async function readBatch(keys: readonly string[]): Promise<FoundEntry[]> {
  await lastWrite;
  const unsaved = new Map(awaitingOwner);
  await findEarlierMarks();
  const found = await readMany([...keys, ...keys.filter(key => markedKeys.has(key)).map(marksOf)]);
  return keys.map(key => {
    const entry = unsaved.get(key);
    if (entry) return { ...entry, awaitsOwner: true };
    const marks = found[marksOf(key)];
    return {
      key,
      value: found[key] ?? null,
      marks: typeof marks === 'string' ? readMarks(marks) : undefined,
    };
  });
}

function isReadable({ marks, awaitsOwner }: FoundEntry): boolean {
  if (marks === undefined) return true;
  if (marks === null || (marks.endsAt !== undefined && Date.now() >= marks.endsAt)) return false;
  if (!marks.clearAtSignOut || awaitsOwner || marks.owner === GUEST) return true;
  return marks.owner !== undefined && claimDataOf(marks.owner);
}

/** All that is cleared at sign-out. */
async function findSensitive(): Promise<Pick<FoundEntry, 'key' | 'marks'>[]> {
  const marked = (await store.getAllKeys()).filter(key => key.startsWith(MARKS));
  return Object.entries(await readMany(marked))
    .map(([key, text]) => ({ key: key.slice(MARKS.length), marks: readMarks(text) }))
    .filter(({ marks }) => marks?.clearAtSignOut !== false);
}

const removeMarked = (entries: readonly { key: string }[]) =>
  removeMany(entries.flatMap(({ key }) => [key, marksOf(key)]));

/** All keys that have marks, and maybe some that had: few have any, so most reads need none. */
const markedKeys = new Set<string>();
let earlierMarks: Promise<void> | undefined;

/** Adds the keys that earlier runs of the app have marked. */
function findEarlierMarks(): Promise<void> {
  earlierMarks ??= store.getAllKeys().then(
    keys => {
      for (const key of keys) if (key.startsWith(MARKS)) markedKeys.add(key.slice(MARKS.length));
    },
    error => {
      earlierMarks = undefined;
      throw error;
    },
  );
  return earlierMarks;
}

/** SQLite on older Androids takes no more than 999 values in one statement. */
const MOST_AT_ONCE = 900;

async function readMany(keys: readonly string[]): Promise<Record<string, string | null>> {
  const parts = await Promise.all(chunksOf(keys).map(chunk => store.getMany(chunk)));
  return Object.assign({}, ...parts);
}

async function removeMany(keys: readonly string[]): Promise<void> {
  for (const chunk of chunksOf(keys)) await store.removeMany(chunk);
}

const chunksOf = (keys: readonly string[]) =>
  Array.from({ length: Math.ceil(keys.length / MOST_AT_ONCE) }, (_, index) =>
    keys.slice(index * MOST_AT_ONCE, (index + 1) * MOST_AT_ONCE),
  );

let lastWrite: Promise<unknown> = Promise.resolve();

/** The store may finish its writes in any order; ours start one after the other, and reads wait for them. */
function inOrder(write: () => Promise<void>): Promise<void> {
  const written = lastWrite.then(write);
  lastWrite = written.catch(() => undefined);
  return written;
}

/** Null for damaged marks: the entry's owner is unknown, so it counts as absent. */
function readMarks(text: string | null): Marks | null {
  try {
    const marks = JSON.parse(text ?? '');
    return typeof marks?.clearAtSignOut === 'boolean' ? marks : null;
  } catch {
    return null;
  }
}
