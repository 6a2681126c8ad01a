/*
 * Keeps the open or closed state of the contacts sheet and shares it through a React context, so
 * that the entry and the sheet need not know each other. Each provider starts closed and has its
 * own state: opening one sheet leaves those of other providers alone.
 */
import { createContext, type ReactNode, use, useState } from 'react';

interface FriendsGoingContextValue {
  showContactsPermissonSheet: boolean;
  onShowContactsPermissionSheet(): void;
  onCloseContactsPermissonSheet(): void;
}

/**
 * Has no default value, so that a missing provider is an error and not a button without effect.
 */
const FriendsGoingContext = createContext<FriendsGoingContextValue | undefined>(undefined);

/** Joins an entry "See if friends are going" with the sheet that it opens. */
export function FriendsGoingProvider({ children }: { children: ReactNode }) {
  const [showContactsPermissonSheet, setShowContactsPermissonSheet] = useState(false);
  return (
    <FriendsGoingContext
      value={{
        showContactsPermissonSheet,
        onShowContactsPermissionSheet: () => setShowContactsPermissonSheet(true),
        onCloseContactsPermissonSheet: () => setShowContactsPermissonSheet(false),
      }}
    >
      {children}
    </FriendsGoingContext>
  );
}

export function useFriendsGoingContext(): FriendsGoingContextValue {
  const friendsGoing = use(FriendsGoingContext);
  if (!friendsGoing) throw new Error('useFriendsGoingContext must be used within a FriendsGoingProvider');
  return friendsGoing;
}
