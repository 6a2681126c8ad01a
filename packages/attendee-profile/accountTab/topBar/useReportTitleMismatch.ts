import { createTelemetry, Logger, locales } from 'attendee-common';
import { useEffect } from 'react';

const EXPECTED = 'Account';
const LABEL = 'language_mismatch';
const { logAction } = createTelemetry({ feature: 'UserProfile' });

/** Some English phones have shown the tab in another language: tells which locales such a phone has. */
export function useReportTitleMismatch(title: string) {
  // On every render, so that the log shows for how long it lasts.
  useEffect(() => {
    const tags = locales.preferred().map(({ languageTag }) => languageTag);
    if (title === EXPECTED || !tags[0]?.startsWith('en')) return;
    const attributes = { locales: tags.join(','), expected: EXPECTED, current: title };
    Logger.log(`[${LABEL}] Account title mismatch for locale en_: got '${title}'`, attributes);
    logAction(LABEL, attributes);
  });
}
