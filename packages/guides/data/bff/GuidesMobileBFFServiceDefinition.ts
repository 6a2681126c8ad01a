import type { Parameter, ServiceDefinition } from './ServiceClient';

const get = (path: string) => ({ method: 'GET', resource: `/guides/mobile-bff/api/${path}` }) as const;

const authorization = (required: boolean): Parameter[] => [
  { name: 'authorization', in: 'header', type: 'string', required },
];

const id = (name: string): Parameter[] => [{ name, in: 'path', type: 'string', required: true }];

/** Following and unfollowing are GETs too. */
export class GuidesMobileBFFServiceDefinition implements ServiceDefinition<OperationId> {
  readonly serviceName = 'GuidesMobileBFF';

  readonly getGuidesDefinition = get('guides');
  readonly getGuideDefinition = get('guide/{guideId}');
  readonly getFollowingDefinition = get('following');
  readonly getFollowingIdsDefinition = get('following/ids');
  readonly startFollowingDefinition = get('follow/{guideId}');
  readonly stopFollowingDefinition = get('unfollow/{guideId}');
  readonly getProfileDefinition = get('profile/{profileId}');

  readonly resources = OPERATION_IDS.map(operation => this[`${operation}Definition`].resource);

  readonly operationIdToMethodAndPath = Object.fromEntries(
    OPERATION_IDS.map(operation => {
      const { method, resource } = this[`${operation}Definition`];
      return [operation, { method, path: resource }];
    }),
  ) as Record<OperationId, { method: 'GET'; path: string }>;

  readonly pathAndMethodToOperationId = Object.fromEntries(
    OPERATION_IDS.map(operation => {
      const { method, resource } = this[`${operation}Definition`];
      return [resource, { [method]: operation }];
    }),
  );

  readonly headersByOperation = {
    getGuides: authorization(false),
    getGuide: authorization(false),
    getFollowing: authorization(true),
    getFollowingIds: authorization(true),
    startFollowing: authorization(true),
    stopFollowing: authorization(true),
    getProfile: authorization(false),
  };

  readonly pathParamsByOperation = {
    getGuide: id('guideId'),
    startFollowing: id('guideId'),
    stopFollowing: id('guideId'),
    getProfile: id('profileId'),
  };

  readonly queryParamByOperation: Partial<Record<OperationId, Parameter[]>> = {
    getGuides: [
      { name: 'curated', in: 'query', type: 'boolean', required: true },
      { name: 'location', in: 'query', type: 'Coordinates', required: true },
    ],
    getGuide: [{ name: 'onlyActiveEvents', in: 'query', type: 'boolean', required: false }],
  };

  readonly operationsWithBody = [];
}

export const OPERATION_IDS = [
  'getGuides',
  'getGuide',
  'getFollowing',
  'getFollowingIds',
  'startFollowing',
  'stopFollowing',
  'getProfile',
] as const;

export type OperationId = (typeof OPERATION_IDS)[number];

export const SERVICE_DEFINITION = new GuidesMobileBFFServiceDefinition();
