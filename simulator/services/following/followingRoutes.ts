import { type Routes, signedIn } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { takePage } from '../backend/takePage';
import { findOrganizer } from '../organizers/findOrganizer';

/** The service's own limit, however long a page is asked for. */
const MAX_PAGE_SIZE = 2;

/** The organizers whom the user follows, as the host knows them. */
export const followingRoutes: Routes = {
  'GET /destination/users/:id/following': ({ user, account, params, data }) => {
    if (signedIn(user).id !== params.id) throw new ServiceError(403, 'You may only see whom you follow');
    const pageSize = Math.min(Number(data.page_size), MAX_PAGE_SIZE);
    const { page, pagination } = takePage(
      account.followedOrganizers,
      data.continuation || undefined,
      pageSize,
    );
    return {
      profiles: page.map(followedId => {
        const { id, name, logo } = findOrganizer(followedId);
        return { id, name, image: data.expand === 'image' && logo ? { url: logo } : null };
      }),
      pagination,
    };
  },
};
