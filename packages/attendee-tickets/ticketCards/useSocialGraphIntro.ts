import { useEventFriendsContext } from 'attendee-common';

/** Whether to invite the user to share contacts: only when the host is sure that they have not. */
export function useSocialGraphIntro() {
  const { hasContacts } = useEventFriendsContext();
  return { shouldShowSocialGraphIntro: hasContacts === false, hasContacts };
}
