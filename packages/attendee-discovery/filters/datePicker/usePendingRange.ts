import { type DayRange, useToday } from 'attendee-common';
import { useEffect, useState } from 'react';
import { formatAPItoDate, formatUTCtoAPI } from '../../formatting/apiDays';
import { DateOption } from '../../search/DateOption';
import { useDatePickerContext } from './DatePickerProvider';

/** The range being edited in the date picker: the saved one until the user presses a day. */
export function usePendingRange() {
  const dates = useDatePickerContext();
  const [picked, setPicked] = useState<DayRange>();
  const { startDate, endDate, setCalendarStartDate, setCalendarEndDate } = dates;
  const saved: DayRange =
    startDate && endDate ? { start: formatUTCtoAPI(startDate), end: formatUTCtoAPI(endDate) } : {};
  const today = useToday();
  const isPickOver = picked?.end !== undefined && picked.end < today;
  const pending = picked && !isPickOver ? picked : saved;

  // The calendar shows the saved range again after the panel has given it up, not a choice from before.
  useEffect(() => {
    if (!saved.start) return;
    setCalendarStartDate(saved.start);
    setCalendarEndDate(saved.end);
  }, [saved.start, saved.end, setCalendarStartDate, setCalendarEndDate]);

  function pick(range: DayRange | undefined) {
    setPicked(range);
    setCalendarStartDate(range?.start);
    setCalendarEndDate(range?.end);
  }

  return {
    pending,
    /** Without a pending range, the calendar shows the unsaved choice of an earlier visit. */
    calendarRange: pending.start ? pending : { start: dates.calendarStartDate, end: dates.calendarEndDate },
    pick,
    save() {
      const start = formatAPItoDate(pending.start ?? '');
      const end = formatAPItoDate(pending.end ?? '');
      dates.setStartDate(start);
      dates.setEndDate(end);
      dates.setSelectedDate(DateOption.CHOOSE_A_DATE);
      return { start, end };
    },
    reset() {
      setPicked(undefined);
      dates.resetDates();
    },
  };
}
