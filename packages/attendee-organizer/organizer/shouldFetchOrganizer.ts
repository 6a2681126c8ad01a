import { isAbsent } from './isAbsent';
import type { OrganizerInfo } from './OrganizerInfo';

/** An organizer without any link may just have none, but then the host's record doesn't say so. */
export function shouldFetchOrganizer(organizer: OrganizerInfo): 'all' | 'none' {
  const { name, imageUrl, numFollowers, twitter, facebook, websiteUrl } = organizer;
  return [name, imageUrl, numFollowers].some(isAbsent) || [twitter, facebook, websiteUrl].every(isAbsent)
    ? 'all'
    : 'none';
}
