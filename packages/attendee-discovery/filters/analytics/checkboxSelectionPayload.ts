import { t } from 'attendee-common';

/** One checkbox section's selection as a single analytics text. Empty for any other section. */
export function checkboxSelectionPayload(
  title: string,
  keys: readonly string[],
  nameOf: (key: string) => string,
): string {
  if (title === t('Category')) return `categories: ${keys.map(key => `${nameOf(key)} - ${key}`).join(', ')}`;
  // Without the context of the section's title, the translation may be another one.
  const neighborhoodTitle = t('Neighborhood', { _context: 'Neighborhood filter section header' });
  return title === neighborhoodTitle ? `places_or: ${keys.map(key => nameOf(key)).join(', ')}` : '';
}
