/*
 * Answers with an object that has one key for each tag that found organizers. For a tag,
 * organizersOf looks through the coming events of the place, the excluded organizers are dropped,
 * and suggestionRecord shapes the rest. A tag left with nobody is missing from the answer instead
 * of holding an empty list.
 */
import { type Routes, signedIn } from '../backend/routes';
import { refusal } from '../backend/ServiceError';
import { comingEvents } from '../events/listedEvents';
import type { FakeOrganizer } from '../organizers/organizers';

const MOST_TAGS = 5;

/** Organizers for a new user: those with events of the given categories in the given place. */
export const suggestedOrganizerRoutes: Routes = {
  'POST /destination/organizers/suggestions': ({ user, data }) => {
    signedIn(user);
    const { place_id, tags, excluded_org_ids = [] } = data as Partial<SuggestionsRequest>;
    // An empty list of tags passes and gives an empty object; only a missing one is refused.
    if (!place_id || !tags || tags.length > MOST_TAGS) return refusal('Give a place and up to five tags.');
    const suggestions = tags.map(tag => [
      tag,
      organizersOf(tag, place_id)
        .filter(({ id }) => !excluded_org_ids.includes(id))
        .map(suggestionRecord),
    ]);
    return Object.fromEntries(suggestions.filter(([, organizers]) => organizers?.length));
  },
};

interface SuggestionsRequest {
  place_id: string;
  tags: string[];
  excluded_org_ids: string[];
}

/** The most followed first. */
function organizersOf(tag: string, placeId: string) {
  // The tag has to carry the prefix: category 7 matches "QuorviaCategory/7", not "7". Events
  // without a city never match.
  const events = comingEvents().filter(
    ({ city, categoryId }) => city?.id === placeId && `QuorviaCategory/${categoryId}` === tag,
  );
  // The Set compares objects, so an organizer with three matching events is listed once as long as
  // they share one organizer object.
  return [...new Set(events.map(({ organizer }) => organizer))].sort(
    (one, other) => other.followers - one.followers,
  );
}

const suggestionRecord = ({ id, name, logo, followers }: FakeOrganizer) => ({
  organizer: { id, name, image: logo && { url: logo }, num_followers: followers },
});
