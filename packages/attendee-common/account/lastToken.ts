import { createAsyncStorage } from '@react-native-async-storage/async-storage';

const store = createAsyncStorage('account');
const LAST_TOKEN = 'hash of the last token';

/** For the next start, at which the host may not name the user. */
export const rememberToken = (token: string): Promise<void> => store.setItem(LAST_TOKEN, hashOf(token));

/** Whether the token differs from that of the last user whom the host has named. False if none is known. */
export async function isOtherToken(token: string): Promise<boolean> {
  const last = await store.getItem(LAST_TOKEN);
  return last !== null && last !== hashOf(token);
}

/** Too short to find the token again, or to use it. */
function hashOf(token: string): string {
  let hash = 0;
  for (const character of token) hash = (Math.imul(hash, 31) + (character.codePointAt(0) ?? 0)) % 2 ** 31;
  return String(hash);
}
