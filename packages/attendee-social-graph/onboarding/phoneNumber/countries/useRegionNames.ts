/*
 * Gives the region names for the device's locale, which is read once after mounting. If the read
 * fails, the error is logged and the names stay English.
 */
import { getDeviceLocale, Logger } from 'attendee-common';
import { useEffect, useState } from 'react';
import { regionNamesFor } from './regionNamesFor';

/** In English until the device's language is known. */
export function useRegionNames() {
  const [localeCode, setLocaleCode] = useState('en');

  useEffect(() => {
    getDeviceLocale().then(setLocaleCode, error => Logger.log('Logger', 'Error reading the locale', error));
  }, []);

  return regionNamesFor(localeCode);
}
