/*
 * Two endpoints read the same relationships and filter them by attended events: one for a single
 * event, the other for several at once. Both hand out names and photos, but under different field
 * names.
 */
import { type Routes, signedIn } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import type { Relationships } from '../people/Relationships';

export const socialGraphRoutes = (relationships: Relationships): Routes => ({
  'GET /socialgraph/api/v1/events/:id/friends': ({ user, params }) => {
    const going = relationships
      .friendsOf(signedIn(user).id)
      .filter(({ attending }) => attending.includes(params.id ?? ''));
    // The total counts the filtered friends. A null photo turns into undefined, a value that JSON
    // leaves out.
    return {
      friends: going.map(({ name, photo }) => ({ name, profilePhotoUrl: photo ?? undefined })),
      total: going.length,
    };
  },
  'GET /socialgraph/api/v1/users/:id/followings': ({ user, params, data }) => {
    if (signedIn(user).id !== params.id) throw new ServiceError(403, 'These are not your followings');
    // '12,15' is split into two ids, and attending one of them is enough to be listed.
    const asked = String(data.attendingEventIds ?? '').split(',');
    return relationships
      .friendsOf(params.id)
      .filter(({ attending }) => attending.some(id => asked.includes(id)))
      .map(({ name, photo, attending }) => ({
        name,
        profilePictureUrl: photo ?? undefined,
        attendingEventIds: attending,
      }));
  },
});
