import { HostEventSubscribers } from '../../host';

const changes = new HostEventSubscribers('UserFollowingCreatorsEventEmitter', 'userFollowedCreatorsEvent');

/** Tells that the user's followed organizers have changed; what the host says about it is passed on unread. */
export const UserFollowedCreatorsModule = {
  subscribe: (listener: (payload: unknown) => void): (() => void) => changes.subscribe(listener),
};
