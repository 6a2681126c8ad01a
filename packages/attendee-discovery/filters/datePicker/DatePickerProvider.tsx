/*
 * Holds the date selection outside the two screens, so that it outlives the picker when that
 * closes. On each render the dates of the search are the base and the user's changes are laid over
 * them. The setters touch only this local state and never write to the search. A range that ended
 * before today is handed out as "any date".
 */
import { useToday } from 'attendee-common';
import { createContext, type ReactNode, use, useState } from 'react';
import { formatAPItoDate, formatUTCtoAPI } from '../../formatting/apiDays';
import { DateOption } from '../../search/DateOption';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { useSearchContext } from '../../search/state/SearchProvider';

export interface DateSelection {
  selectedDate: DateOption;
  /** The custom range. It counts only while `selectedDate` is "choose_a_date". */
  startDate?: Date;
  endDate?: Date;
}

interface DatePickerState extends DateSelection {
  /** What the calendar last showed, saved or not, as "yyyy-MM-dd". */
  calendarStartDate?: string;
  calendarEndDate?: string;
  setSelectedDate(option: DateOption): void;
  setStartDate(date: Date | undefined): void;
  setEndDate(date: Date | undefined): void;
  setCalendarStartDate(day: string | undefined): void;
  setCalendarEndDate(day: string | undefined): void;
  /** Also forgets what the calendar last showed. */
  resetDates(): void;
}

/**
 * The undefined dates must be spelled out. `resetDates` lays this object over the search's dates,
 * and a key left out would let the stored range show through.
 */
const ANY_DATE: DateSelection = {
  selectedDate: DateOption.CURRENT_FUTURE,
  startDate: undefined,
  endDate: undefined,
};

/**
 * The undefined default is how `useDatePickerContext` notices a missing provider.
 */
const DatePickerContext = createContext<DatePickerState | undefined>(undefined);

/** The date selection that both filter screens edit. It follows the search until the user changes it. */
export function DatePickerProvider({ children }: { children: ReactNode }) {
  const { eventSearchState } = useSearchContext();
  // Contains only the fields the user has changed. A missing key lets the search's value through,
  // while a key set to undefined hides it.
  const [changes, setChanges] = useState<Partial<DateSelection>>({});
  const [calendarStartDate, setCalendarStartDate] = useState<string>();
  const [calendarEndDate, setCalendarEndDate] = useState<string>();
  // Works from the latest state, so several setters called in one handler add up instead of
  // overwriting each other.
  const change = (fields: Partial<DateSelection>) => setChanges(current => ({ ...current, ...fields }));

  const selection = { ...dateSelectionOf(eventSearchState), ...changes };
  const today = useToday();
  // The days are compared as "yyyy-MM-dd" text, which sorts by date. An end of "2024-12-20" is not
  // over on that day but is on "2024-12-21". Without an end, nothing is over.
  const isOver = selection.endDate && formatUTCtoAPI(selection.endDate) < today;

  const state: DatePickerState = {
    ...(isOver ? ANY_DATE : selection),
    calendarStartDate,
    calendarEndDate,
    setSelectedDate: selectedDate => change({ selectedDate }),
    setStartDate: startDate => change({ startDate }),
    setEndDate: endDate => change({ endDate }),
    setCalendarStartDate,
    setCalendarEndDate,
    resetDates() {
      // Emptying `changes` instead would bring the dates of the search back.
      change(ANY_DATE);
      setCalendarStartDate(undefined);
      setCalendarEndDate(undefined);
    },
  };
  return <DatePickerContext value={state}>{children}</DatePickerContext>;
}

export function useDatePickerContext(): DatePickerState {
  const state = use(DatePickerContext);
  if (!state) throw new Error('DatePickerContext must be used within a DatePickerProvider');
  return state;
}

export function dateSelectionOf({ dates, date_range }: EventSearchState): DateSelection {
  // The stored range is read only for "choose_a_date". If that option comes without a range, it is
  // kept and both ends stay unset.
  if (dates !== DateOption.CHOOSE_A_DATE || !date_range) return { selectedDate: dates };
  return {
    selectedDate: dates,
    startDate: formatAPItoDate(date_range.from),
    endDate: formatAPItoDate(date_range.to),
  };
}
