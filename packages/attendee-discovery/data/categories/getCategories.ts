/*
 * Fetches the platform's categories in the user's locale and keeps the records it can read. A
 * failure is logged and passed on, while an answer without a list gives an empty array.
 */
import {
  asList,
  asRecord,
  asText,
  asTextOrDigits,
  Logger,
  platformApi,
  USER_CURRENT_LOCALE,
} from 'attendee-common';

export interface PlatformCategory {
  /** The bare id, not the tag. */
  id: string;
  name: string;
  name_localized: string;
}

export async function getCategories(): Promise<PlatformCategory[]> {
  try {
    const response = await platformApi.get('/categories/', { locale: USER_CURRENT_LOCALE });
    return asList(asRecord(response)?.categories, readCategory) ?? [];
  } catch (error) {
    Logger.log('Logger', 'Error fetching categories:', error);
    throw error;
  }
}

function readCategory(value: unknown): PlatformCategory | undefined {
  const category = asRecord<PlatformCategory>(value);
  const id = asTextOrDigits(category?.id);
  const localized = asText(category?.name_localized);
  // Each name stands in for the other, so a record is dropped only when it lacks an id or both
  // names.
  const name = asText(category?.name) || localized;
  return id && name ? { id, name, name_localized: localized || name } : undefined;
}
