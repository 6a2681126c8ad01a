import { type FeedSection, updateEvents } from '../model/FeedSection';

/** Copies of the sections without their ads. */
export const prepareForCache = (sections: readonly FeedSection[]) =>
  sections.map(section =>
    updateEvents(section, events =>
      events.filter(event => !event.promoted_listing_metadata?.is_promoted_event),
    ),
  );
