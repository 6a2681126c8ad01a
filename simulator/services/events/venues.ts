/**
 * Lists the places where hand-written events happen, built by a small helper from plain texts. The
 * zone matters most: an event's day and hour are read on its clock, so changing it moves the
 * event's moment in UTC. Generated listings make venues of the same shape from their city.
 */
export interface FakeVenue {
  name: string;
  zone: string;
  /** Decimal texts, as the platform sends them. */
  latitude: string;
  longitude: string;
  address: { city: string; region: string; country: string; localized_address_display: string };
}

/**
 * The address tuple runs from street to country, but the display text stops at the region: "Am Kai
 * 9, Hamburg, HH".
 */
const venue = (
  name: string,
  zone: string,
  [latitude, longitude]: [string, string],
  [street, city, region, country]: [string, string, string, string],
): FakeVenue => ({
  name,
  zone,
  latitude,
  longitude,
  address: { city, region, country, localized_address_display: `${street}, ${city}, ${region}` },
});

export const venues = {
  pierNine: venue('Pier Nine', 'Europe/Berlin', ['53.5436', '9.9688'], ['Am Kai 9', 'Hamburg', 'HH', 'DE']),
  boilerHouse: venue(
    'The Boiler House',
    'Europe/London',
    ['51.5219', '-0.0717'],
    ['152 Brick Lane', 'London', 'England', 'GB'],
  ),
  openStudio: venue(
    'Open Studio',
    'America/New_York',
    ['40.7137', '-73.9614'],
    ['61 Grand Street', 'Brooklyn', 'NY', 'US'],
  ),
  riverside: venue(
    'Riverside Park, North Gate',
    'America/Chicago',
    ['41.8868', '-87.6189'],
    ['300 E Randolph St', 'Chicago', 'IL', 'US'],
  ),
  hilltop: venue(
    'Hilltop Meadow',
    'America/Los_Angeles',
    ['34.1184', '-118.3004'],
    ['2800 E Observatory Rd', 'Los Angeles', 'CA', 'US'],
  ),
  lanternAlley: venue(
    'Lantern Alley',
    'Asia/Tokyo',
    ['35.6938', '139.7034'],
    ['1-2 Nishishinjuku', 'Shinjuku', 'Tokyo', 'JP'],
  ),
};
