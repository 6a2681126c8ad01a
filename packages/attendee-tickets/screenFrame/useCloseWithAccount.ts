import type { NavigationProp } from '@react-navigation/native';
import { onUserLeft } from 'attendee-common';
import { useEffect } from 'react';
import type { TicketsRoutes } from '../TicketsRoutes';

/** Leads back to the list when the user signs out or is replaced, while the screen shows something of theirs. */
export function useCloseWithAccount(navigation: NavigationProp<TicketsRoutes>, isOwn: boolean) {
  useEffect(() => {
    if (!isOwn) return;
    return onUserLeft(() => navigation.reset({ index: 0, routes: [{ name: 'MyTickets' }] }));
  }, [isOwn, navigation]);
}
