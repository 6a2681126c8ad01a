/** Public organizer ids are the internal ones times this number. */
export const PUBLIC_ID_FACTOR = 1007;

export interface FakeOrganizer {
  /** The public id. */
  id: string;
  name: string;
  logo: string | null;
  followers: number;
  verified: boolean;
  eventsHosted?: number;
  monthsHosting?: number;
}

const organizer = (internalId: number, facts: Omit<FakeOrganizer, 'id'>): FakeOrganizer => ({
  id: String(internalId * PUBLIC_ID_FACTOR),
  ...facts,
});

export const organizers = {
  harbour: organizer(4101, {
    name: 'Harbour Nights Collective',
    logo: '/pictures/organizers/harbour.svg',
    followers: 12_480,
    verified: true,
    eventsHosted: 148,
    monthsHosting: 62,
  }),
  boilerHouse: organizer(4102, {
    name: 'The Boiler House',
    logo: '/pictures/organizers/boiler-house.svg',
    followers: 986,
    verified: true,
    eventsHosted: 37,
    monthsHosting: 12,
  }),
  openStudio: organizer(4103, {
    name: 'Open Studio',
    logo: '/pictures/organizers/open-studio.svg',
    followers: 1_234,
    verified: false,
    eventsHosted: 9,
    monthsHosting: 5,
  }),
  trailClub: organizer(4104, {
    name: 'Riverside Trail & Running Club',
    logo: '/pictures/organizers/trail-club.svg',
    followers: 57,
    verified: false,
    eventsHosted: 1,
    monthsHosting: 1,
  }),
  /** So new that nothing is known of it yet: no logo, no followers, no figures. */
  newcomer: organizer(4105, { name: 'Marta Kowalczyk', logo: null, followers: 0, verified: false }),
};
