/*
 * Suggests profiles by mixing people from the social graph with, in an experiment, organizers. The
 * two lists are requested side by side and each goes through fetchOptionalList, so one request can
 * fail and leave the other list intact. Both drop the profiles that the user has dismissed before
 * they are interleaved into one bucket.
 */
import {
  ExperimentsClient,
  getFeatureFlag,
  getOrganizerRecommendations,
  isExperimentEnabled,
  type OrganizerRecommendation,
  t,
} from 'attendee-common';
import { readUserRelationships } from 'attendee-social-graph';
import { ORGANIZER_RECOMMENDATIONS_EXPERIMENT } from '../../config/experiments';
import { BucketType } from '../../feed/model/BucketType';
import { PeopleYouMayKnowBucketKey } from '../../feed/model/bucketKeys';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { FeedSectionDisplayStyle } from '../../feed/model/FeedSectionDisplayStyle';
import {
  type FeedProfile,
  type FriendProfileDTO,
  mapUserRelationshipToFriendListItem,
  OrganizerProfileDTO,
  withBothSides,
} from '../../feed/model/profiles';
import { LogActions } from '../../telemetry/LogActions';
import { MetricTraceLabel } from '../../telemetry/MetricTraceLabel';
import { readDismissedIds } from './dismissedSuggestions';
import { fetchOptionalList } from './fetchOptionalList';
import { getFromOwnGraph } from './getFromOwnGraph';

/** Never rejects. */
export async function fetchPeopleYouMayKnowBucket(): Promise<FeedBucket> {
  // This has to be known before the requests start, since it decides whether organizers are
  // fetched. It also sets the title, which stays the same when no organizers come back.
  const withOrganizers = isExperimentEnabled(
    await ExperimentsClient.getExperimentWithoutExposure(ORGANIZER_RECOMMENDATIONS_EXPERIMENT),
  );
  const [people, organizers] = await Promise.all([
    fetchPeopleYouMayKnow(),
    withOrganizers ? fetchOrganizerCandidatesAsProfiles() : [],
  ]);
  return {
    key: PeopleYouMayKnowBucketKey,
    name: withOrganizers ? t('Suggested for you') : t('People you may know'),
    display_style: FeedSectionDisplayStyle.PeopleYouMayKnow,
    type: BucketType.peopleYouMayKnow,
    profiles: interleave(people, organizers),
  };
}

export async function fetchPeopleYouMayKnow(): Promise<FriendProfileDTO[]> {
  // With the flag off nothing is traced or logged, as fetchOptionalList is not reached.
  if (!(await getFeatureFlag('social_graph_friends_carousel'))) return [];
  return fetchOptionalList(
    {
      label: MetricTraceLabel.REACT_PEOPLE_YOU_MAY_KNOW,
      successAction: LogActions.PEOPLE_YOU_MAY_KNOW_IO_SUCCESS,
      errorAction: LogActions.PEOPLE_YOU_MAY_KNOW_IO_ERROR,
    },
    async () => {
      const suggestions = readUserRelationships(await getFromOwnGraph('/suggestions'));
      // Read after the response, so a dismissal stored while the request was under way still
      // counts.
      const dismissed = await readDismissed();
      return suggestions.map(mapUserRelationshipToFriendListItem).filter(({ id }) => !dismissed.includes(id));
    },
  );
}

/** Organizers of events that the user has been to. */
export const fetchOrganizerCandidatesAsProfiles = (): Promise<OrganizerProfileDTO[]> =>
  fetchOptionalList(
    {
      label: MetricTraceLabel.REACT_ORGANIZER_CANDIDATES,
      successAction: LogActions.ORGANIZER_CANDIDATES_IO_SUCCESS,
      errorAction: LogActions.ORGANIZER_CANDIDATES_IO_ERROR,
    },
    async () => {
      const candidates = await getOrganizerRecommendations();
      const dismissed = await readDismissed();
      return candidates.map(toOrganizerProfile).filter(({ id }) => !dismissed.includes(id));
    },
  );

/**
 * Caught here because a storage failure would otherwise reach fetchOptionalList and empty the
 * whole list. With no ids to go by, nothing is filtered out.
 */
const readDismissed = () =>
  readDismissedIds().catch((error): string[] => {
    console.error('Error reading dismissed organizer ids: ', error);
    return [];
  });

const toOrganizerProfile = ({
  organizerId,
  logoUrl,
  organizerName,
  eventName,
  showBadge,
}: OrganizerRecommendation) =>
  new OrganizerProfileDTO(organizerId, logoUrl ?? '', organizerName, withBothSides(), eventName, showBadge);

/**
 * Alternates one person with one organizer, then appends the organizers left over. People a, b and
 * organizers x, y, z give a, x, b, y, z. People a, b, c with only x give a, x, b, c, as a slice
 * past the end is empty and adds no undefined.
 */
const interleave = (people: FeedProfile[], organizers: FeedProfile[]) => [
  ...people.flatMap((person, index) => [person, ...organizers.slice(index, index + 1)]),
  ...organizers.slice(people.length),
];
