import { NewBadge } from 'attendee-common';
import { isNewUser } from './isNewUser';

export function FriendsNewBadge({ createdAt }: { createdAt?: number }) {
  return createdAt && isNewUser(createdAt) ? <NewBadge /> : null;
}
