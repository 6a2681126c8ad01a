/*
 * Serves the list of event categories, with names in English and, for German locales, in German.
 * The records are built by a separate exported function, so other code can have them without a
 * request.
 */
import type { Routes } from '../backend/routes';

/** The platform's own names, which are longer than those in the app's catalogue. */
export const CATEGORIES: [id: string, name: string, german: string][] = [
  ['101', 'Business & Professional', 'Business & Beruf'],
  ['102', 'Science & Technology', 'Wissenschaft & Technik'],
  ['103', 'Music', 'Musik'],
  ['104', 'Film, Media & Entertainment', 'Film, Medien & Unterhaltung'],
  ['105', 'Performing & Visual Arts', 'Bühne & Kunst'],
  ['106', 'Fashion & Beauty', 'Mode & Schönheit'],
  ['107', 'Health & Wellness', 'Gesundheit & Wellness'],
  ['108', 'Sports & Fitness', 'Sport & Fitness'],
  ['109', 'Travel & Outdoor', 'Reisen & Natur'],
  ['110', 'Food & Drink', 'Essen & Trinken'],
  ['111', 'Charity & Causes', 'Guter Zweck'],
  ['112', 'Government & Politics', 'Staat & Politik'],
  ['113', 'Community & Culture', 'Gemeinschaft & Kultur'],
  ['114', 'Religion & Spirituality', 'Religion & Spiritualität'],
  ['115', 'Family & Education', 'Familie & Bildung'],
  ['116', 'Seasonal & Holiday', 'Feste & Feiertage'],
  ['117', 'Home & Lifestyle', 'Wohnen & Leben'],
  ['118', 'Auto, Boat & Air', 'Auto, Boot & Luftfahrt'],
  ['119', 'Hobbies & Special Interest', 'Hobbys'],
  ['120', 'School Activities', 'Schule'],
  ['199', 'Other', 'Sonstiges'],
];

/**
 * A request without a locale passes the text "undefined", which gets the English names.
 */
export const categoryRoutes: Routes = {
  'GET /categories': ({ data }) => ({ categories: categoryRecords(String(data.locale)) }),
};

/**
 * Any locale that begins with a lower-case "de" counts as German, such as "de_AT". `name` stays
 * English even then: 103 has the name "Music" and the localized name "Musik".
 */
export const categoryRecords = (locale: string) =>
  CATEGORIES.map(([id, name, german]) => ({
    id,
    name,
    name_localized: locale.startsWith('de') ? german : name,
  }));
