import { locales } from '../device/locales';

/** Read once: what the screens show stays in one language and one time zone until the app starts anew. */
export const USER_CURRENT_LOCALE = locales.preferred()[0]?.languageTag || 'en-US';
export const USER_CURRENT_TIMEZONE = locales.timeZone() || 'UTC';
