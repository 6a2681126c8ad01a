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
    if (timeToLive === undefined && !clearAtSignOut) return storage.multiSet([[key, value]]);
    const marks: Marks = {
      endsAt: timeToLive === undefined ? undefined : Date.now() + timeToLive,
      clearAtSignOut,
    };
    return inOrder(() => store.setMany({ [marksOf(key)]: JSON.stringify(marks), [key]: value }));
  },

  remove: (key: string): Promise<void> => storage.multiRemove([key]),

  async getAllKeys(): Promise<string[]> {
    await lastWrite;
    return (await store.getAllKeys()).filter(key => !key.startsWith(MARKS));
  },

  async multiGet(keys: readonly string[]): Promise<[key: string, value: string | null][]> {
    await lastWrite;
    const found = await store.getMany(keys.flatMap(key => [key, marksOf(key)]));
    return keys.map(key => [key, isLive(found[marksOf(key)]) ? (found[key] ?? null) : null]);
  },

  multiSet: (entries: readonly (readonly [key: string, value: string])[]): Promise<void> =>
    inOrder(async () => {
      await store.setMany(Object.fromEntries(entries));
      // Last, so that an interrupted write leaves a mark too many and never one too few.
      await store.removeMany(entries.map(([key]) => marksOf(key)));
    }),

  multiRemove: (keys: readonly string[]): Promise<void> =>
    inOrder(() => store.removeMany(keys.flatMap(key => [key, marksOf(key)]))),

  clearLogoutSensitive: (): Promise<void> =>
    inOrder(async () => {
      const marked = (await store.getAllKeys()).filter(key => key.startsWith(MARKS));
      const leaving = Object.entries(await store.getMany(marked))
        .filter(([, text]) => readMarks(text)?.clearAtSignOut !== false)
        .map(([key]) => key);
      await store.removeMany(leaving.flatMap(key => [key.slice(MARKS.length), key]));
    }),
};

interface Marks {
  endsAt?: number;
  clearAtSignOut: boolean;
}

const store = createAsyncStorage('attendee');
const MARKS = 'marks of ';
const marksOf = (key: string) => MARKS + key;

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
