/*
 * Checks that the region "UN" gives way to the phone's country, both in the language tag and in
 * the country reported for the user.
 */
import { NativeModules } from 'react-native';
import { locales } from './locales';

it("reads Latin American Spanish as that of the phone's country", () => {
  const latinAmerican = { languageCode: 'es', countryCode: 'UN', languageTag: 'es-UN', isRTL: false };
  jest.spyOn(NativeModules.RNLocalize, 'getLocales').mockReturnValue([latinAmerican]);
  NativeModules.RNLocalize.getCountry = () => 'MX';
  expect(locales.preferred()).toMatchObject([{ languageCode: 'es', languageTag: 'es-MX' }]);
  expect(locales.country()).toBe('MX');
});
