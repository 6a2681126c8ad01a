/** A list of events that the organizer has put together. */
export interface CollectionInfo {
  id: string;
  name?: string;
  status?: string;
  slug?: string;
  absoluteUrl?: string;
  relativeUrl?: string;
  eventCount: { currentFuturePublished?: number; draft?: number; pastPublished?: number };
  organizationId?: string;
  organizerId?: string;
  summary?: string;
  orderBy?: string;
  image: { id?: string; url?: string };
}
