import type { SemanticColors } from 'pellucine/palette';
import { createContext, use } from 'react';
import { Platform } from 'react-native';
import type { DayRange } from './DayRange';

interface CalendarState {
  range: DayRange;
  minDay: string;
  colors: SemanticColors;
  pressDay: (day: string) => void;
}

/** The library renders the header and the days itself, and passes them none of our props. */
export const CalendarContext = createContext<CalendarState | null>(null);

export function useCalendar() {
  const calendar = use(CalendarContext);
  if (!calendar) throw new Error('useCalendar must be used within a RangeCalendar');
  return calendar;
}

/** Each platform's smallest touch target. */
export const CELL_SIZE = Platform.OS === 'android' ? 48 : 44;
