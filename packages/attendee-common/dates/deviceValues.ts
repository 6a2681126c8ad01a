import { locales } from '../device/locales';

/** Read once: what the screens show stays in one language until the app starts anew. */
export const USER_CURRENT_LOCALE = readDevice('locale', () => locales.preferred()[0]?.languageTag, 'en-US');

/** Not kept: the app goes on running while its user travels. */
export const phoneTimeZone = (): string => readDevice('timezone', locales.timeZone, 'UTC');

/** The app reads the locale while it loads, where a failure would keep it from starting. */
function readDevice(name: string, read: () => string | undefined, fallback: string): string {
  try {
    return read() || fallback;
  } catch (error) {
    console.warn(`Failed to get device ${name}, falling back to ${fallback}:`, error);
    return fallback;
  }
}
