// Use it only inside functions: inline requires then keep it from loading at start.
import { AsYouType, type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

/** `value` is in E.164 form, or empty. A number that starts with "+" ignores the country. */
export function readTypedNumber(text: string, country: CountryCode) {
  const formatter = new AsYouType(country);
  // A pasted number can have a blank or a bracket before its "+", where the formatter gives up.
  const formatted = formatter.input(text.replace(/^\D*\+/, '+'));
  return { formatted, value: formatter.getNumberValue() ?? '' };
}

/** Only the length is checked: numbering plans gain ranges faster than installed apps are updated. */
export const isPossibleNumber = (value: string): boolean =>
  parsePhoneNumberFromString(value)?.isPossible() ?? false;
