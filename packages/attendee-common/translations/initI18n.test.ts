/*
 * Starts the translations several times within a test, as an app that is closed and opened again,
 * and checks what "Sign in" shows. Each start gets fresh modules, while the device and storage
 * modules live on, so a later start finds the copy that an earlier one stored. The simulated
 * service records the requests, which shows how often the app asked. Time moves only where a test
 * advances the timers.
 */
import { DeviceEventEmitter } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { locales } from '../device/locales';
import { network } from '../device/network';
import { storage } from '../storage/storage';

// The phone and what it stores outlive the app.
for (const path of ['../device/locales', '../device/network', '../device/userReturn', '../storage/storage']) {
  // The factory returns this one instance after each reset of the modules, so a spy on the locales
  // and the stored copy reach a newly started app too.
  const module = jest.requireActual(path);
  jest.doMock(path, () => module);
}
/**
 * react-native loads its exports on access: read after a reset, this could be a new emitter to
 * which the lasting device modules don't listen.
 */
const phoneEvents = DeviceEventEmitter;

beforeEach(async () => {
  network.status();
  await jest.advanceTimersByTimeAsync(0);
  await setOnline(true);
  speak('de-AT');
});

afterEach(() => jest.restoreAllMocks());

it('brings the texts of the device language, once for all roots', async () => {
  const { t, initI18n } = startApp();
  // startApp has made the first call already, so this one and the one after the answers must do
  // nothing.
  initI18n();
  expect(t('Sign in')).toBe('Sign in');
  await jest.advanceTimersByTimeAsync(100);
  initI18n();
  await jest.advanceTimersByTimeAsync(100);
  expect(t('Sign in')).toBe('Anmelden');
  // "de-AT" itself isn't offered, so the fallback for "de" decides which texts are requested.
  expect([asked('/languages'), asked('/content/de')]).toEqual([1, 1]);
});

it('is English at a first start without a network, and asks once when that returns', async () => {
  await setOnline(false);
  const { t } = startApp();
  await jest.advanceTimersByTimeAsync(100);
  expect([t('Sign in'), asked('/languages')]).toEqual(['Sign in', 1]);
  await setOnline(true);
  expect([t('Sign in'), asked('/languages')]).toEqual(['Anmelden', 2]);
  await setOnline(false);
  await setOnline(true);
  // The failed request counts too, so the retry makes it 2. That retry removed its subscriptions
  // and succeeded, so another return of the network adds nothing.
  expect(asked('/languages')).toBe(2);
});

it('asks once more when the user returns after a first start without the service', async () => {
  backend.faults.set('GET /', { status: 503 });
  const { t } = startApp();
  await jest.advanceTimersByTimeAsync(100);
  backend.faults.clear();
  // The first visit brings the texts; the second shows that nobody listens for the user's return
  // any more.
  for (let visit = 0; visit < 2; visit++) {
    for (const app_state of ['background', 'active']) phoneEvents.emit('appStateDidChange', { app_state });
    await jest.advanceTimersByTimeAsync(100);
  }
  expect([t('Sign in'), asked('/languages')]).toEqual(['Anmelden', 2]);
});

describe('after a start with the service', () => {
  // Leaves a copy of the German texts in storage for the starts that follow.
  beforeEach(async () => {
    startApp();
    await jest.advanceTimersByTimeAsync(100);
  });

  it.each([
    ['there is no network', () => setOnline(false)],
    ['the service is down', () => backend.faults.set('GET /', { status: 503 })],
    ['only the languages fail', () => backend.faults.set('GET /languages', { status: 503 })],
    ['only the texts fail', () => backend.faults.set('GET /content', { status: 503 })],
    ['the service is slow', () => backend.faults.set('GET /languages', 'hang')],
  ])('keeps the language when %s', async (_, happen) => {
    await happen();
    const { t } = startApp();
    await jest.advanceTimersByTimeAsync(100);
    expect(t('Sign in')).toBe('Anmelden');
  });

  it('tells other features and the log of the failure as ever', async () => {
    await setOnline(false);
    const { getDeviceLocale } = startApp();
    // The kept copy serves only the app's own texts; a direct caller still gets English when the
    // languages can't be read.
    expect(await getDeviceLocale()).toBe('en_US');
    expect(host.callsOf('DevTrackerBridge', 'logAction').at(-1)).toEqual([
      expect.objectContaining({ label: 'locale_error_fallback_to_english' }),
    ]);
  });

  it('replaces a text that has changed, now and for the next start', async () => {
    // Only the German texts are replaced below; other requests, such as the one for the languages,
    // still go to the simulated service.
    const { fetch } = backend;
    jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async (input, init) =>
        String(input).endsWith('/content/de')
          ? Response.json({ data: { 'Sign in': { string: 'Einloggen' } } })
          : fetch(input, init),
      );
    const online = startApp();
    await jest.advanceTimersByTimeAsync(100);
    // Without a network the second start can take the new text only from storage, so the first
    // must have overwritten the copy.
    await setOnline(false);
    const offline = startApp();
    await jest.advanceTimersByTimeAsync(100);
    expect([online.t('Sign in'), offline.t('Sign in')]).toEqual(['Einloggen', 'Einloggen']);
  });

  // The first copy is no longer JSON, the second parses but holds an object where a string
  // belongs, and the third is sound but for "de" while the phone now asks for "fr".
  it.each<[string, () => unknown]>([
    ['cut off', () => changeCopy(text => text.slice(0, -9))],
    ['without sound texts', () => changeCopy(text => text.replace('"Anmelden"', '{"string":null}'))],
    ['in a language that the phone has left', () => speak('fr-FR')],
  ])('takes a copy %s for none', async (_, happen) => {
    await happen();
    await setOnline(false);
    const { t } = startApp();
    await jest.advanceTimersByTimeAsync(100);
    expect(t('Sign in')).toBe('Sign in');
  });
});

/**
 * The three modules are loaded after the same reset, so they share one translation client, and the
 * flag that initI18n keeps is false again.
 */
function startApp() {
  jest.resetModules();
  host.install();
  const { initI18n } = jest.requireActual<typeof import('./initI18n')>('./initI18n');
  const { t } = jest.requireActual<typeof import('./t')>('./t');
  const { getDeviceLocale } = jest.requireActual<typeof import('./getDeviceLocale')>('./getDeviceLocale');
  initI18n();
  return { initI18n, t, getDeviceLocale };
}

const asked = (path: string) => backend.requests.filter(request => request.path === path).length;

/**
 * The language code is the first two letters, so this serves two-letter languages only.
 */
const speak = (languageTag: string) =>
  jest.spyOn(locales, 'preferred').mockReturnValue([{ languageCode: languageTag.slice(0, 2), languageTag }]);

/**
 * Changes both what the service does and what the phone reports, then gives the subscribers time
 * to react.
 */
async function setOnline(online: boolean) {
  backend.online = online;
  phoneEvents.emit('netInfo.networkStatusDidChange', {
    type: online ? 'wifi' : 'none',
    isConnected: online,
    isInternetReachable: online,
    details: null,
  });
  await jest.advanceTimersByTimeAsync(100);
}

async function changeCopy(change: (text: string) => string) {
  const text = (await storage.get('translations')) ?? '';
  // A replacement that finds nothing would leave a good copy and test nothing.
  expect(change(text)).not.toBe(text);
  await storage.set('translations', change(text));
}
