/*
 * Requests an organizer's record from the platform and reads it into the app's own fields,
 * distrusting the type of each value. Only the id is indispensable; without it the mapping throws.
 */
import {
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  pathSegment,
  platformApi,
  required,
} from 'attendee-common';
import { FETCH_ORGANIZER, traceRequest } from '../telemetry/traces';

export const fetchOrganizer = (organizerId: string) =>
  traceRequest(FETCH_ORGANIZER, {
    // The mapping runs inside the traced request, so an unreadable record rejects it just as a
    // failed call does.
    request: async () =>
      mapToOrganizer(
        await platformApi.get(`/destination/organizers/${pathSegment(organizerId)}/`, { expand: 'image' }),
      ),
    failure: 'Failed to fetch organizer',
  });

interface OrganizerResponse {
  id: string;
  name: string;
  image: { original: { url: string } };
  num_followers: number;
  twitter: string;
  facebook: string;
  website_url: string;
}

/** Has every field, so that an older record doesn't show through where the platform knows of nothing. */
export function mapToOrganizer(response: unknown) {
  // An empty id is turned into undefined so that `required` rejects it too. The other fields may
  // be missing.
  const organizer = asRecord<OrganizerResponse>(response);
  const image = asRecord<OrganizerResponse['image']>(organizer?.image);
  return {
    id: required(asTextOrDigits(organizer?.id) || undefined, 'id'),
    name: asText(organizer?.name),
    imageUrl: asText(asRecord<OrganizerResponse['image']['original']>(image?.original)?.url),
    numFollowers: asNumber(organizer?.num_followers),
    twitter: asText(organizer?.twitter),
    facebook: asText(organizer?.facebook),
    websiteUrl: asText(organizer?.website_url),
  };
}
