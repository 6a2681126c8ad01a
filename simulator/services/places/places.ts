/**
 * Keeps a fixed table of places, each joining an id and slug to coordinates, display names and
 * descriptions by language. `place` expands compact tuples into full records and derives
 * `googleId` from the slug, so an entry cannot give the two independently: "japan--tokyo" becomes
 * "search-japan--tokyo". The table is one shared array of plain objects, so an entry changed at
 * run time changes for everyone who imports it. Readers have to cope with a null `id` and with an
 * undefined `neighborhood`, since both occur.
 */
export interface FakePlace {
  /** The platform's id; none for places that only the search service knows. */
  id: string | null;
  googleId: string;
  slug: string;
  latitude: number;
  longitude: number;
  name: string;
  region: string;
  /** How the search service describes it; further languages only where they differ. */
  descriptions: { en: string; [language: string]: string | undefined };
  /** Near its centre. */
  neighborhood?: string;
}

/**
 * Latitude comes before longitude, in degrees, with south and west negative, as in [-23.5505,
 * -46.6333] for São Paulo. Both are plain numbers, so the compiler accepts them swapped and the
 * place would land elsewhere on the globe.
 */
const place = (
  [id, slug]: [string | null, string],
  [latitude, longitude]: [number, number],
  [name, region]: [string, string],
  descriptions: FakePlace['descriptions'],
  neighborhood?: string,
): FakePlace => ({
  id,
  slug,
  googleId: `search-${slug}`,
  latitude,
  longitude,
  name,
  region,
  descriptions,
  neighborhood,
});

/**
 * `en` is the one language that each entry has. Looking up another can give undefined, as `de`
 * does for Miami, and the reader then needs its own fallback.
 */
export const places: FakePlace[] = [
  place(
    ['85977539', 'ny--new-york'],
    [40.73061, -73.935242],
    ['New York', 'New York'],
    { en: 'New York, NY, USA', es: 'Nueva York, EE. UU.', pt: 'Nova York, EUA' },
    'Greenpoint',
  ),
  place(
    ['85923517', 'la--california'],
    [34.052235, -118.243683],
    ['Los Angeles', 'California'],
    { en: 'Los Angeles, CA, USA', es: 'Los Ángeles, EE. UU.' },
    'Arts District',
  ),
  place(['85931779', 'dc--washington'], [38.9072, -77.0369], ['Washington', 'District of Columbia'], {
    en: 'Washington, DC, USA',
  }),
  place(
    ['85940195', 'il--chicago'],
    [41.881832, -87.623177],
    ['Chicago', 'Illinois'],
    { en: 'Chicago, IL, USA' },
    'The Loop',
  ),
  place(
    ['85933669', 'fl--miami'],
    [25.761681, -80.191788],
    ['Miami', 'Florida'],
    { en: 'Miami, FL, USA' },
    'Brickell',
  ),
  place(
    ['101748417', 'germany--hamburg'],
    [53.5511, 9.9937],
    ['Hamburg', 'Hamburg'],
    {
      en: 'Hamburg, Germany',
      de: 'Hamburg, Deutschland',
      fr: 'Hambourg, Allemagne',
      it: 'Amburgo, Germania',
    },
    'St. Pauli',
  ),
  place(['101748479', 'germany--munich'], [48.1374, 11.5755], ['Munich', 'Bavaria'], {
    en: 'Munich, Germany',
    de: 'München, Deutschland',
    it: 'Monaco di Baviera, Germania',
  }),
  place(
    ['101750367', 'united-kingdom--london'],
    [51.5074, -0.1278],
    ['London', 'England'],
    { en: 'London, UK', fr: 'Londres, Royaume-Uni', es: 'Londres, Reino Unido', it: 'Londra, Regno Unito' },
    'Covent Garden',
  ),
  place(
    ['101965533', 'brazil--são-paulo'],
    [-23.5505, -46.6333],
    ['São Paulo', 'São Paulo'],
    { en: 'São Paulo, Brazil', pt: 'São Paulo, Brasil' },
    'Pinheiros',
  ),
  place(
    ['102031307', 'japan--tokyo'],
    [35.6762, 139.6503],
    ['Tokyo', 'Tokyo'],
    { en: 'Tokyo, Japan', de: 'Tokio, Japan' },
    'Shinjuku',
  ),
  /** The platform has no place of its own here and answers with the coordinates alone. */
  place([null, 'iceland--vik'], [63.4186, -19.006], ['Vík', 'Southern Region'], { en: 'Vík, Iceland' }),
];
