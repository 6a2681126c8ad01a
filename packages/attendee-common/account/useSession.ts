import { useEffect, useState } from 'react';
import { onSessionChange } from './accountScope';

/** A counter that changes whenever somebody signs in or out. Use it as a key for state that belongs to a user. */
export function useSession(): number {
  const [session, setSession] = useState(0);
  useEffect(() => onSessionChange(() => setSession(number => number + 1)), []);
  return session;
}
