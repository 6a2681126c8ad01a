import type { Coordinates } from '../model/Guide';
import { type OperationId, SERVICE_DEFINITION } from './GuidesMobileBFFServiceDefinition';
import type { Transport } from './MobileBffRestClient';
import { type ClientOptions, ServiceClient } from './ServiceClient';

export class GuidesMobileBFFClient extends ServiceClient<OperationId> {
  constructor(transport: Transport, options: ClientOptions) {
    super(SERVICE_DEFINITION, transport, options);
  }

  getGuides(authorization: string, query: { curated: boolean; location: Coordinates }) {
    return this.transformRequest('getGuides', [authorization], query);
  }

  getGuide(guideId: string, authorization: string, query: { onlyActiveEvents?: boolean }) {
    return this.transformRequest('getGuide', [guideId, authorization], query);
  }

  getFollowing(authorization: string) {
    return this.transformRequest('getFollowing', [authorization]);
  }

  getFollowingIds(authorization: string) {
    return this.transformRequest('getFollowingIds', [authorization]);
  }

  startFollowing(guideId: string, authorization: string) {
    return this.transformRequest('startFollowing', [guideId, authorization]);
  }

  stopFollowing(guideId: string, authorization: string) {
    return this.transformRequest('stopFollowing', [guideId, authorization]);
  }

  getProfile(profileId: string, authorization: string) {
    return this.transformRequest('getProfile', [profileId, authorization]);
  }
}
