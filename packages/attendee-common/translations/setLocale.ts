import { translationClient } from './TranslationClient';

/** Switches the app's texts to a locale code, such as "pt_BR". After a failure the old texts stay. */
export const setLocale = (code: string): Promise<void> => translationClient.setLocale(code);
