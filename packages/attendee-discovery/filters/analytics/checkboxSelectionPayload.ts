import { t } from 'attendee-common';

/** One checkbox section's selection as a single analytics text. Empty for any other section. */
export function checkboxSelectionPayload(
  title: string,
  keys: readonly string[],
  nameOf: (key: string) => string,
): string {
  if (title === t('Category')) return `categories: ${keys.map(key => `${nameOf(key)} - ${key}`).join(', ')}`;
  if (title === t('Neighborhood')) return `places_or: ${keys.map(key => nameOf(key)).join(', ')}`;
  return '';
}
