import { useEffect, useState } from 'react';
import { onSessionChange } from './accountScope';

/** Another number whenever somebody signs in or out: what was loaded for one of them is not for the next. */
export function useSession(): number {
  const [session, setSession] = useState(0);
  useEffect(() => onSessionChange(() => setSession(number => number + 1)), []);
  return session;
}
