/*
 * Shows the badge for a createdAt that isNewUser still counts as new, otherwise nothing.
 */
import { NewBadge } from 'attendee-common';
import { isNewUser } from './isNewUser';

export function FriendsNewBadge({ createdAt }: { createdAt: number }) {
  return isNewUser(createdAt) ? <NewBadge /> : null;
}
