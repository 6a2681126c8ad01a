import { backend } from 'simulator/services';
import { locales } from '../device/locales';
import { initI18n } from './initI18n';
import { t } from './t';

const asked = (path: string) => backend.requests.filter(request => request.path === path).length;

it('brings the texts of the device language, once for all roots', async () => {
  jest.spyOn(locales, 'preferred').mockReturnValue([{ languageCode: 'de', languageTag: 'de-AT' }]);
  initI18n();
  initI18n();
  expect(t('Sign in')).toBe('Sign in');
  await jest.advanceTimersByTimeAsync(100);
  initI18n();
  await jest.advanceTimersByTimeAsync(100);
  expect(t('Sign in')).toBe('Anmelden');
  expect([asked('/languages'), asked('/content/de')]).toEqual([1, 1]);
});
