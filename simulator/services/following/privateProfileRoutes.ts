/*
 * Answers what a signed-in user's own profile page shows, from the relationships and from the
 * state of the social graph.
 */
import { type Routes, signedIn } from '../backend/routes';
import type { Relationships } from '../people/Relationships';
import type { SocialGraphService } from '../socialGraph/SocialGraphService';

/** What the web pages of a user's own profile know of them. */
export const privateProfileRoutes = (
  relationships: Relationships,
  socialGraph: SocialGraphService,
): Routes => ({
  'GET /profile/api/users/me/private-profile': ({ user }) => {
    const { id } = signedIn(user);
    const phone = socialGraph.state.phones[id];
    // Pending followers are not counted, and a phone number that is missing or not verified is
    // sent as null.
    return {
      numFollowers: relationships.incoming(id).filter(({ isPending }) => !isPending).length,
      numFollowingFriends: relationships.friendsOf(id).length,
      phoneNumber: phone?.verificationState === 'VERIFIED' ? phone.phoneNumber : null,
    };
  },
});
