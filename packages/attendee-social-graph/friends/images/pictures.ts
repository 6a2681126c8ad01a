/*
 * Wraps the bundled images once, when the module loads, so that screens share them instead of
 * wrapping them on each render.
 */
import { packagedPicture } from 'attendee-common';
import emptyCrowd from './population_zero.png';
import noFriends from './quorvia_no_friends.png';
import somethingWentWrong from './something_went_wrong.png';

export const noFriendsPicture = packagedPicture(noFriends);
export const emptyCrowdPicture = packagedPicture(emptyCrowd);
export const errorPicture = packagedPicture(somethingWentWrong);
