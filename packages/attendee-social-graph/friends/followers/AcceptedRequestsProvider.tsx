import { createContext, type ReactNode, use, useState } from 'react';
import type { FriendListItem } from '../../data/relationships/FriendListItem';

interface AcceptedRequests {
  isAccepted: (person: FriendListItem) => boolean;
  markAccepted: (person: FriendListItem) => void;
}

const AcceptedRequestsContext = createContext<AcceptedRequests | null>(null);

/**
 * Remembers the accepted requests that the cached list still shows as pending. A row can't: it loses its state when
 * it scrolls out of view.
 */
export function AcceptedRequestsProvider({ children }: { children: ReactNode }) {
  const [keys, setKeys] = useState<string[]>([]);
  const requests: AcceptedRequests = {
    isAccepted: person => keys.includes(requestKey(person)),
    markAccepted: person => setKeys(earlier => [...earlier, requestKey(person)]),
  };
  return <AcceptedRequestsContext value={requests}>{children}</AcceptedRequestsContext>;
}

export function useAcceptedRequests() {
  const requests = use(AcceptedRequestsContext);
  if (!requests) throw new Error('useAcceptedRequests must be used within an AcceptedRequestsProvider');
  return requests;
}

/** With the time, because the same person can ask again after being removed. */
const requestKey = ({ id, relationship }: FriendListItem) => `${id} ${relationship.in?.createdAt}`;
