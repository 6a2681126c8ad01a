export type RootProperties = Record<string, unknown>;

/** Where a path leads: to a tab, to a root in a container of its own, or to a screen that the host draws. */
export type Destination =
  | { tab: string; route?: string; props?: RootProperties }
  | { root: string; props: RootProperties }
  | { native: true };

/**
 * The host's routing of the paths that features hand it. The first segment decides; a tab's further segments
 * are a path inside its root.
 */
export function destinationOf(path: string): Destination {
  const [bare = '', query = ''] = path.split('?');
  const [first = '', ...rest] = bare.split('/').filter(segment => segment !== '');
  const inside = rest.join('/') + (query && `?${query}`);
  const values = Object.fromEntries(new URLSearchParams(query));

  switch (first) {
    case 'home':
      if (rest.length > 0) return { tab: first, route: inside };
      return query ? { tab: first, props: values } : { tab: first };
    case 'tickets':
    case 'saved':
      return rest.length > 0 ? { tab: first, route: inside } : { tab: first };
    case 'profile':
      return rest.length > 0 ? profileDestination(rest[0] as string, query) : { tab: first };
    case 'organizer':
      return { root: 'OrganizerProfile', props: { organizer: { id: values.id } } };
    case 'guides':
      return { root: 'Guides', props: { guideId: values.id, initialView: values.initial_view } };
    case 'guide':
      return { root: 'Guides', props: { initialRoute: `guide/${inside}` } };
    case 'friends':
      return { root: 'SocialGraph', props: { initialRoute: inside || 'friends' } };
    case 'socialFriendManagement':
      return { root: 'SocialGraph', props: { initialRoute: 'friends' } };
    case 'refunds':
      return { root: 'Refunds', props: { initialRoute: inside } };
    case 'changes':
      return { root: 'Changes', props: { initialRoute: inside } };
    default:
      return { native: true };
  }
}

/** The host's names of profile pages differ from the routes of the roots that draw them. */
function profileDestination(page: string, query: string): Destination {
  switch (page) {
    case 'following':
    case 'followers':
      return { root: 'SocialGraph', props: { initialRoute: `friends?tab=${page}` } };
    case 'friends':
      return {
        root: 'SocialGraph',
        props: { initialRoute: query.includes('skipToSuggestions') ? `onboarding?${query}` : 'friends' },
      };
    case 'organizers_followed':
      return { root: 'Profile', props: { initialRoute: 'organizers_you_follow' } };
    case 'notificationCenter':
    case 'notification_preferences':
    case 'interests':
    case 'editProfile':
    case 'setPasswordForm':
      return { tab: 'profile', route: query ? `${page}?${query}` : page };
    default:
      return { native: true };
  }
}
