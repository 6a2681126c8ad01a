import { createAsyncStorage } from '@react-native-async-storage/async-storage';

/**
 * Texts that outlive the app's run. A value stands under its key just as it was given. Its marks (when it ends,
 * whether it leaves with the user) stand beside it under a key of their own.
 */
export const storage = {
  async get(key: string): Promise<string | null> {
    const [entry] = await storage.multiGet([key]);
    return entry?.[1] ?? null;
  },

  /** @param timeToLive in milliseconds; without it the entry stays. */
  set(key: string, value: string, timeToLive?: number, clearAtSignOut = false): Promise<void> {
    if (timeToLive === undefined) return storage.multiSet([[key, value]], clearAtSignOut);
    return writeMarked([[key, value]], { endsAt: Date.now() + timeToLive, clearAtSignOut });
  },

  remove: (key: string): Promise<void> => storage.multiRemove([key]),

  async getAllKeys(): Promise<string[]> {
    await lastWrite;
    return (await store.getAllKeys()).filter(key => !key.startsWith(MARKS) && key !== OWNER);
  },

  async multiGet(keys: readonly string[]): Promise<[key: string, value: string | null][]> {
    await lastWrite;
    await findEarlierMarks();
    const found = await readMany([...keys, ...keys.filter(key => markedKeys.has(key)).map(marksOf)]);
    return keys.map(key => [key, isLive(found[marksOf(key)]) ? (found[key] ?? null) : null]);
  },

  multiSet(entries: readonly Entry[], clearAtSignOut = false): Promise<void> {
    if (clearAtSignOut) return writeMarked(entries, { clearAtSignOut });
    return inOrder(async () => {
      await store.setMany(Object.fromEntries(entries));
      // Last, so that an interrupted write leaves a mark too many and never one too few.
      await removeMany(entries.map(([key]) => marksOf(key)));
    });
  },

  multiRemove: (keys: readonly string[]): Promise<void> =>
    inOrder(() => removeMany(keys.flatMap(key => [key, marksOf(key)]))),

  clearLogoutSensitive: (): Promise<void> => inOrder(clearSensitive),

  /** Clears what leaves with its user, if that was somebody else than the one who is there now. */
  handOverTo: (userId: string): Promise<void> =>
    inOrder(async () => {
      const owner = await store.getItem(OWNER);
      if (owner === userId) return;
      if (owner !== null) await clearSensitive();
      await store.setItem(OWNER, userId);
    }),
};

type Entry = readonly [key: string, value: string];

interface Marks {
  endsAt?: number;
  clearAtSignOut: boolean;
}

const store = createAsyncStorage('attendee');
const MARKS = 'marks of ';
const marksOf = (key: string) => MARKS + key;
/** Under it stands the user to whom the entries belong that leave at a sign-out. */
const OWNER = 'owner of what leaves at sign-out';

function writeMarked(entries: readonly Entry[], marks: Marks): Promise<void> {
  const text = JSON.stringify(marks);
  for (const [key] of entries) markedKeys.add(key);
  const written = entries.flatMap(([key, value]) => [
    [marksOf(key), text],
    [key, value],
  ]);
  return inOrder(() => store.setMany(Object.fromEntries(written)));
}

async function clearSensitive(): Promise<void> {
  const marked = (await store.getAllKeys()).filter(key => key.startsWith(MARKS));
  const leaving = Object.entries(await readMany(marked))
    .filter(([, text]) => readMarks(text)?.clearAtSignOut !== false)
    .map(([key]) => key);
  await removeMany([OWNER, ...leaving.flatMap(key => [key.slice(MARKS.length), key])]);
}

/** All keys that have marks, and maybe some that had: few have any, so most readings need none. */
const markedKeys = new Set<string>();
let earlierMarks: Promise<void> | undefined;

/** Those of the app's earlier runs. */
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

function isLive(marksText: string | null | undefined): boolean {
  if (typeof marksText !== 'string') return true;
  const marks = readMarks(marksText);
  return marks !== null && (marks.endsAt === undefined || Date.now() < marks.endsAt);
}

/** Null for damaged text: nobody can say whose the entry is any more, so it counts as gone. */
function readMarks(text: string | null): Marks | null {
  try {
    return JSON.parse(text ?? '') as Marks | null;
  } catch {
    return null;
  }
}
