/*
 * Turns a date filter into its title: a translated name for a fixed option, or the chosen days in
 * the user's locale.
 */
import { t, USER_CURRENT_LOCALE } from 'attendee-common';
import { DateOption } from '../search/DateOption';

interface DateChoice {
  key: DateOption;
  startDate?: Date | null;
  endDate?: Date | null;
}

export function getDateOptionTitle({ key, startDate, endDate }: DateChoice): string {
  switch (key) {
    case DateOption.CURRENT_FUTURE:
      return t('Any date');
    case DateOption.TODAY:
      return t('Today');
    case DateOption.TOMORROW:
      return t('Tomorrow');
    case DateOption.THIS_WEEK:
      return t('This week');
    case DateOption.THIS_WEEKEND:
      return t('This weekend');
    // One end alone isn't enough: a missing or null date gives the prompt.
    case DateOption.CHOOSE_A_DATE:
      return startDate && endDate ? formatRange(startDate, endDate) : t('Choose a date');
  }
}

function formatRange(startDate: Date, endDate: Date) {
  const start = shortDateFormat(startDate);
  const end = shortDateFormat(endDate);
  // Compares texts, so two moments on June 14 give "June 14".
  return start === end ? start : `${start} - ${end}`;
}

/** Such as "June 14". */
export const shortDateFormat = (date: Date) =>
  date.toLocaleDateString(USER_CURRENT_LOCALE, { month: 'long', day: 'numeric' });
