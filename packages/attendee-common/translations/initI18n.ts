import { settings } from '../settings';
import { restoreFetch } from '../userAgent/restoreFetch';
import { getDeviceLocale } from './getDeviceLocale';
import { setLocale } from './setLocale';
import { translationClient } from './TranslationClient';

/** Starts translations with the first call; the texts are English until the service has answered. */
export function initI18n(): void {
  const { token } = settings.translations;
  if (translationClient.token === token) return;
  restoreFetch();
  if (__DEV__) translationClient.observe(event => console.debug('[i18n]', event));
  translationClient.start(token);
  getDeviceLocale().then(setLocale);
}
