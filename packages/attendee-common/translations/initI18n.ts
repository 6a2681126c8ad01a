import { network } from '../device/network';
import { onUserReturn } from '../device/userReturn';
import { restoreFetch } from '../userAgent/restoreFetch';
import { getDeviceLocale } from './getDeviceLocale';
import { setLocale } from './setLocale';
import { translationClient } from './TranslationClient';

/** Starts translations with the first call; until the service has answered, the texts are those it gave last. */
export function initI18n(): void {
  if (hasStarted) return;
  hasStarted = true;
  restoreFetch();
  if (__DEV__) translationClient.observe(event => console.debug('[i18n]', event));
  translationClient.showKept();
  followDevice();
}

let hasStarted = false;

/** Takes the device's language; where the service doesn't answer, again when the network or the user returns. */
async function followDevice(): Promise<void> {
  const before = network.status();
  const code = await getDeviceLocale();
  const isChosen = translationClient.languages !== undefined;
  await setLocale(code);
  if (isChosen && translationClient.locale === code) return;

  const subscriptions = [network.subscribe(tryAgain), onUserReturn(tryAgain)];
  // The network may have returned while the requests ran out of time.
  if (network.status() !== before) tryAgain();

  function tryAgain() {
    if (!network.status().isConnected) return;
    for (const unsubscribe of subscriptions) unsubscribe();
    followDevice();
  }
}
