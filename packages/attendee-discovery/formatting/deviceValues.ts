import { locales } from 'attendee-common';

/** Read once, like attendee-common's `USER_CURRENT_LOCALE`. */
export const USES_METRIC_SYSTEM = locales.usesMetricSystem();
