import type { FakeOrganizer } from './organizers';

/** An organizer as the platform API gives it, alone or inside an event. */
export const organizerRecord = ({ id, name, logo, followers }: FakeOrganizer) => ({
  id,
  name,
  logo: logo && { id: `logo-${id}`, url: logo },
  follow_status: { num_followers: followers },
});
