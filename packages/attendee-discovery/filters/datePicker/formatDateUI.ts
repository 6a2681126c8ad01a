import { readDate, USER_CURRENT_LOCALE } from 'attendee-common';

/** Such as "Dec 17, 2026". Undefined if the value is not a date. */
export const formatDateUI = (value: string | Date | null | undefined) =>
  readDate(value)?.toLocaleDateString(USER_CURRENT_LOCALE, {
    year: 'numeric',
    month: 'short',
    day: '2-digit',
  });
