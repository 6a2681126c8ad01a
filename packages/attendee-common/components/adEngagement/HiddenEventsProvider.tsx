import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { onUserLeft } from '../../account/accountScope';

interface HiddenEventsContextValue {
  ids: readonly string[];
  addId(eventId: string): void;
}

const HiddenEventsContext = createContext<HiddenEventsContextValue | undefined>(undefined);

/** The events that the user doesn't want to see any more, for as long as the root lives and the user stays. */
export function HiddenEventsProvider({ children }: { children: ReactNode }) {
  const [ids, setIds] = useState<readonly string[]>([]);
  useEffect(() => onUserLeft(() => setIds([])), []);

  function addId(eventId: string) {
    setIds(hidden => (hidden.includes(eventId) ? hidden : [...hidden, eventId]));
  }
  return <HiddenEventsContext value={{ ids, addId }}>{children}</HiddenEventsContext>;
}

export function useHiddenEvents(): HiddenEventsContextValue {
  const hidden = use(HiddenEventsContext);
  if (!hidden) throw new Error('useHiddenEvents must be used within a HiddenEventsProvider');
  return hidden;
}
