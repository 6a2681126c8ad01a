/** Public organizer ids are the internal ones times this number. */
export const PUBLIC_ID_FACTOR = 1007;

export interface FakeOrganizer {
  /** The public id. */
  id: string;
  name: string;
  /**
   * Null where there is no picture; the records then carry a null `logo` instead of an object.
   */
  logo: string | null;
  /**
   * A fixed figure, not counted from any list of followers.
   */
  followers: number;
  /**
   * Decides between a badge and an empty 204 answer.
   */
  verified: boolean;
  /**
   * Left out while there are no figures, which makes the quality signals answer 404. Zero would
   * count as a figure, since only undefined is tested for.
   */
  eventsHosted?: number;
  /**
   * Goes with `eventsHosted`: only that one is checked before both are sent, so give both or
   * neither.
   */
  monthsHosting?: number;
}

/**
 * Derives the public id, so that the table below can be written with internal ids: 4112 becomes
 * "4140784". The type of `facts` leaves out `id`, because the spread comes last and would override
 * the derived one.
 */
const organizer = (internalId: number, facts: Omit<FakeOrganizer, 'id'>): FakeOrganizer => ({
  id: String(internalId * PUBLIC_ID_FACTOR),
  ...facts,
});

/**
 * Events are matched to these objects by identity, so pass them on as they are; a copy with the
 * same fields would have no events. Internal ids must differ, because `findOrganizer` takes the
 * first match.
 */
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
  lowEnd: organizer(4106, {
    name: 'Low End Society',
    logo: '/pictures/organizers/low-end.svg',
    followers: 8_312,
    verified: true,
    eventsHosted: 210,
    monthsHosting: 48,
  }),
  longTable: organizer(4107, {
    name: 'The Long Table',
    logo: '/pictures/organizers/long-table.svg',
    followers: 3_045,
    verified: true,
    eventsHosted: 64,
    monthsHosting: 30,
  }),
  secondAct: organizer(4108, {
    name: 'Second Act Players',
    logo: '/pictures/organizers/second-act.svg',
    followers: 2_190,
    verified: false,
    eventsHosted: 41,
    monthsHosting: 26,
  }),
  foundersHour: organizer(4109, {
    name: 'Founders Hour',
    logo: '/pictures/organizers/founders-hour.svg',
    followers: 5_670,
    verified: true,
    eventsHosted: 88,
    monthsHosting: 40,
  }),
  stillPoint: organizer(4110, {
    name: 'Still Point Studio',
    logo: '/pictures/organizers/still-point.svg',
    followers: 742,
    verified: false,
    eventsHosted: 120,
    monthsHosting: 18,
  }),
  goodNeighbors: organizer(4111, {
    name: 'Good Neighbors Network',
    logo: '/pictures/organizers/good-neighbors.svg',
    followers: 415,
    verified: false,
    eventsHosted: 23,
    monthsHosting: 14,
  }),
  meeple: organizer(4112, {
    name: 'Meeple & Quill',
    logo: '/pictures/organizers/meeple.svg',
    followers: 9,
    verified: false,
    eventsHosted: 4,
    monthsHosting: 3,
  }),
};
