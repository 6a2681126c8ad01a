/*
 * Attaches a day range to a date option only for `CHOOSE_A_DATE` with a start; any other
 * combination gives the option alone.
 */
import { type DateRange, getDateRangeFromDates } from '../formatting/apiDays';
import { DateOption } from './DateOption';

/** The search criteria for a date choice. */
export function getDateObjectForAPIRequests(
  dates: DateOption,
  start?: Date | null,
  end?: Date | null,
): { dates: DateOption; date_range?: DateRange } {
  if (dates !== DateOption.CHOOSE_A_DATE || !start) return { dates };
  return { dates, date_range: getDateRangeFromDates(start, end) };
}
