/*
 * Serves guides, their authors and the guides that a user follows. Lookups and follows work on one
 * shared state, and every guide goes out through record, which adds the follower count and what
 * depends on the reader. Reading guides and authors works with the guest token, while the
 * following routes need a signed-in user.
 */
import { settings } from 'attendee-common/settings';
import { type Routes, type ServiceRequest, signedIn } from '../backend/routes';
import { found, ServiceError } from '../backend/ServiceError';
import { people } from '../people/people';
import type { Relationships } from '../people/Relationships';
import { guideAuthors } from './guideAuthors';
import { type FakeGuide, guideCatalogue } from './guideCatalogue';
import { guideRecord } from './guideRecord';

const API = 'GET /guides/mobile-bff/api';
/** How far from a city's centre its guides are suggested, in degrees. */
const NEARBY = 0.5;

export class GuideService {
  /**
   * The guides are copies, so setting a field of one leaves the catalogue as it was. The copies
   * are shallow: a change within eventIds would reach the catalogue too.
   */
  state: { guides: FakeGuide[]; following: Record<string, string[]> } = {
    guides: Object.values(guideCatalogue).map(guide => ({ ...guide })),
    following: { [people.maya.id]: [guideCatalogue.weekend.guideId] },
  };

  constructor(private readonly relationships: Relationships) {}

  readonly routes: Routes = {
    [`${API}/guides`]: withToken(request => this.page(this.near(request.data.location), request)),
    [`${API}/guide/:id`]: withToken(request => this.record(this.find(request.params.id), request)),
    [`${API}/profile/:id`]: withToken(({ params }) =>
      found(Object.values(guideAuthors).find(({ profileId }) => profileId === params.id)),
    ),
    [`${API}/following`]: request =>
      this.page(
        this.followedBy(signedIn(request.user).id).map(id => this.find(id)),
        request,
      ),
    [`${API}/following/ids`]: ({ user }) => ({
      items: this.followedBy(signedIn(user).id).map(guideId => ({ guideId })),
    }),
    [`${API}/follow/:id`]: request => this.setFollowing(request, true),
    [`${API}/unfollow/:id`]: request => this.setFollowing(request, false),
  };

  /** Changes to the result show in later responses. */
  find(guideId: string | undefined): FakeGuide {
    return found(this.state.guides.find(guide => guide.guideId === guideId));
  }

  followedBy(userId: string): string[] {
    return this.state.following[userId] ?? [];
  }

  private near(location: unknown) {
    // Accepts "40.7,-73.9" without blanks. Anything else leaves latitude undefined, which leads to
    // the 400.
    const [, latitude, longitude] = /^(-?[\d.]+),(-?[\d.]+)$/.exec(String(location)) ?? [];
    if (!latitude) throw new ServiceError(400, 'The location must be "latitude,longitude"');
    // The distance is measured in plain degrees: 0.3 off in both directions gives about 0.42 and
    // is near, 0.4 off in both gives about 0.57 and is not.
    return this.state.guides.filter(
      ({ city }) =>
        city && Math.hypot(city.latitude - Number(latitude), city.longitude - Number(longitude)) < NEARBY,
    );
  }

  private setFollowing({ user, params }: ServiceRequest, follows: boolean) {
    const { id } = signedIn(user);
    // Looked up before anything is stored, so that only ids of existing guides get into the state.
    const { guideId } = this.find(params.id);
    // Taking the guide out first means that following twice leaves one entry, now at the end, and
    // that unfollowing a guide that was not followed changes nothing.
    const others = this.followedBy(id).filter(followed => followed !== guideId);
    this.state.following[id] = follows ? [...others, guideId] : others;
    return { status: 'ok' };
  }

  private page(guides: FakeGuide[], request: ServiceRequest) {
    // All guides go out in one page; pageSize is only reported and cuts nothing.
    return { pageSize: 100, totalSize: guides.length, items: guides.map(each => this.record(each, request)) };
  }

  private record(guide: FakeGuide, { user, account }: ServiceRequest) {
    // Counted anew for each record, so a follow or unfollow shows in the next response.
    const followers = Object.values(this.state.following).filter(ids => ids.includes(guide.guideId));
    return guideRecord(guide, followers.length, {
      friends: user ? this.relationships.friendsOf(user.id) : [],
      bookmarks: account.bookmarks,
    });
  }
}

/** Guests read with the guest token. */
function withToken(respond: (request: ServiceRequest) => unknown) {
  return (request: ServiceRequest) => {
    // Any token other than the guest token must belong to a signed-in user.
    if (request.token !== settings.guestAccessToken) signedIn(request.user);
    return respond(request);
  };
}
