/*
 * Answers lookups of places by coordinates, slug, `googleId` or typed text, and names the home
 * city for a request without any of these. A place may lack an id of its own: the search by
 * coordinates passes over it, a slug answers 404, and a `googleId` still gives its coordinates,
 * only without a `place`.
 */
import type { Routes } from '../backend/routes';
import { refusal, ServiceError } from '../backend/ServiceError';
import { homeCity } from './cities';
import { type FakePlace, places } from './places';

export const placeRoutes: Routes = {
  'GET /geo/hierarchy_from_coordinates': ({ data }) => {
    const [latitude, longitude] = [Number(data.latitude), Number(data.longitude)];
    if (Number.isNaN(latitude) || Number.isNaN(longitude)) return refusal('Coordinates are missing.');
    // The first match in the order of `places` wins, even if a later one is nearer. No match gives
    // an empty list, not an error.
    const near = places.find(each => each.id && isNear(each, latitude, longitude));
    return { places: near ? hierarchy(near) : [] };
  },
  'GET /geo/place_from_location_slug': ({ data }) => {
    const place = places.find(({ slug }) => slug === data.location_slug);
    if (!place?.id) throw new ServiceError(404, 'There is no such place');
    return { place: placeRecord(place, place.id, 'locality') };
  },
  'GET /geo/place_from_request': () => {
    const { id, name, latitude, longitude, slug } = homeCity;
    return { place: { place_id: id, current_place: name, latitude, longitude, slug } };
  },
  'GET /geo/place_from_google_place_id': ({ data }) => {
    const place = places.find(({ googleId }) => googleId === data.google_place_id);
    if (!place) throw new ServiceError(404, 'There is no such place');
    const { latitude, longitude } = place;
    return { latitude, longitude, ...(place.id && { place: placeRecord(place, place.id, 'locality') }) };
  },
};

export const placeSearchRoutes: Routes = {
  'GET /maps/api/place/autocomplete/json': ({ data }) => {
    if (!data.key) return { status: 'REQUEST_DENIED', error_message: 'The key is missing.' };
    const typed = plain(String(data.input ?? '')).trim();
    // Keeps the language of a tag such as `de-DE`; one without a description falls back to
    // English.
    const language = String(data.language ?? 'en').split('-')[0] ?? 'en';
    // The space before both texts lets a match begin only at a word: "york" finds "New York",
    // "ork" doesn't. Blank input finds nothing.
    const predictions = places
      .map(({ googleId, descriptions }) => ({
        place_id: googleId,
        description: descriptions[language] ?? descriptions.en,
      }))
      .filter(({ description }) => typed !== '' && ` ${plain(description)}`.includes(` ${typed}`));
    return { predictions, status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS' };
  },
};

/** From the country down to the neighbourhood, as the platform lists them. */
function hierarchy(place: FakePlace) {
  // The last part of the English description: "Hamburg, Germany" would give "Germany".
  const country = place.descriptions.en.split(', ').at(-1) ?? '';
  // All levels share the place's coordinates. The added digits keep their ids distinct, and the
  // country and region have no slug to be looked up by.
  return [
    placeRecord({ ...place, name: country, slug: '' }, `${place.id}1`, 'country'),
    placeRecord({ ...place, name: place.region, slug: '' }, `${place.id}2`, 'region'),
    placeRecord(place, place.id ?? '', 'locality'),
    ...(place.neighborhood
      ? [placeRecord({ ...place, name: place.neighborhood }, `${place.id}3`, 'neighbourhood')]
      : []),
  ];
}

/**
 * Takes the id separately, because the place's own may be missing and `hierarchy` passes derived
 * ones.
 */
const placeRecord = ({ name, latitude, longitude, slug }: FakePlace, id: string, type: string) => ({
  id,
  name,
  latitude,
  longitude,
  location_slug: slug,
  place_type: type,
});

/** Within half a degree, some fifty kilometres. */
const isNear = (place: FakePlace, latitude: number, longitude: number) =>
  Math.abs(place.latitude - latitude) < 0.5 && Math.abs(place.longitude - longitude) < 0.5;

/** Without accents, so that "munchen" finds "München". */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase();
