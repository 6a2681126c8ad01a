import { locales } from '../device/locales';

/** Read once: what the screens show stays in one language and one time zone until the app starts anew. */
export const USER_CURRENT_LOCALE = getUserCurrentLocale();
export const USER_CURRENT_TIMEZONE = getUserCurrentTimezone();

function getUserCurrentLocale(): string {
  return readDevice('locale', () => locales.preferred()[0]?.languageTag, 'en-US');
}

function getUserCurrentTimezone(): string {
  return readDevice('timezone', locales.timeZone, 'UTC');
}

/** The app reads these while it loads, where a failure would keep it from starting. */
function readDevice(name: string, read: () => string | undefined, fallback: string): string {
  try {
    return read() || fallback;
  } catch (error) {
    console.warn(`Failed to get device ${name}, falling back to ${fallback}:`, error);
    return fallback;
  }
}
