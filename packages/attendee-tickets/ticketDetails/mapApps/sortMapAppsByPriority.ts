import type { MapAppOption } from './getAllAvailableMapApps';

/** The ids of the apps that most people look for, first. */
const PRIORITY = [
  'google-maps',
  'apple-maps',
  'waze',
  'citymapper',
  'moovit',
  'transit',
  'uber',
  'lyft',
  'bolt',
  'cabify',
  'freenow',
  'kapten',
  'fahrinfo',
];

/** Sorts the list itself. Apps without a priority come last, by name. */
export const sortMapAppsByPriority = (apps: MapAppOption[]): MapAppOption[] =>
  apps.sort((a, b) => rankOf(a) - rankOf(b) || a.name.localeCompare(b.name));

function rankOf({ id }: MapAppOption) {
  const rank = PRIORITY.indexOf(id);
  return rank < 0 ? PRIORITY.length : rank;
}
