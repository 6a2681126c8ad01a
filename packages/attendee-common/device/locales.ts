import {
  getCountry,
  getLocales,
  getTimeZone,
  uses24HourClock,
  usesMetricSystem,
} from 'react-native-localize';

export interface DeviceLocale {
  /** Such as "pt". */
  languageCode: string;
  /** Such as "pt-BR". */
  languageTag: string;
}

export interface Locales {
  /** In the user's order of preference. */
  preferred(): DeviceLocale[];
  /** The country of the first preferred locale, such as "BR". */
  country(): string | undefined;
  /** Such as "America/Los_Angeles". */
  timeZone(): string;
  uses24HourClock(): boolean;
  usesMetricSystem(): boolean;
}

export const locales: Locales = {
  preferred,
  country: () => preferred()[0]?.countryCode,
  timeZone: getTimeZone,
  uses24HourClock,
  usesMetricSystem,
};

/** "Español (Latinoamérica)" comes as "es-UN", which would write the money of Mexico as of a foreign country. */
function preferred() {
  return getLocales().map(locale => {
    if (locale.countryCode !== 'UN') return locale;
    const countryCode = getCountry();
    return { ...locale, countryCode, languageTag: locale.languageTag.replace('UN', countryCode) };
  });
}
