/*
 * Gives the operations of the service definition typed methods and hands them to
 * `transformRequest`, which fills in the path, sends the request and retries it. The authorization
 * value is passed on as given, so the caller adds the `Bearer` prefix. Ids travel as `id`, apart
 * from the query, because they replace the placeholder in the path.
 */
import type { Coordinates } from '../model/Guide';
import {
  type GuidesMobileBFFServiceDefinition,
  SERVICE_DEFINITION,
} from './GuidesMobileBFFServiceDefinition';
import type { MobileBffRestClient } from './MobileBffRestClient';
import { type ClientOptions, ServiceClient } from './ServiceClient';

export class GuidesMobileBFFClient extends ServiceClient<GuidesMobileBFFServiceDefinition> {
  constructor(transport: MobileBffRestClient, options: ClientOptions) {
    super(SERVICE_DEFINITION, transport, options);
  }

  getGuides(authorization: string, query: { curated: boolean; location: Coordinates }) {
    // The location goes out as one text value, which replaces the object from the spread: 40.7 and
    // -74 become `40.7,-74`.
    const { latitude, longitude } = query.location;
    return this.transformRequest('getGuides', authorization, {
      query: { ...query, location: `${latitude},${longitude}` },
    });
  }

  getGuide(guideId: string, authorization: string, query: { onlyActiveEvents?: boolean }) {
    return this.transformRequest('getGuide', authorization, { id: guideId, query });
  }

  getFollowing(authorization: string) {
    return this.transformRequest('getFollowing', authorization);
  }

  getFollowingIds(authorization: string) {
    return this.transformRequest('getFollowingIds', authorization);
  }

  startFollowing(guideId: string, authorization: string) {
    return this.transformRequest('startFollowing', authorization, { id: guideId });
  }

  stopFollowing(guideId: string, authorization: string) {
    return this.transformRequest('stopFollowing', authorization, { id: guideId });
  }

  getProfile(profileId: string, authorization: string) {
    return this.transformRequest('getProfile', authorization, { id: profileId });
  }
}
