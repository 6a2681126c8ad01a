import { translationClient, USER_CURRENT_LOCALE } from 'attendee-common';

/** German nouns have capitals. The app's own texts can be German although the phone's first language isn't. */
export const areTitlesGerman = () =>
  [USER_CURRENT_LOCALE, translationClient.shownLocale].some(locale => locale.startsWith('de'));
