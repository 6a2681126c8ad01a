import { light, type SemanticColors } from 'pellucine/palette';
// The package's index would also bundle its agenda and timeline.
import Calendar from 'react-native-calendars/src/calendar';
import { dateLocale } from '../../dates/formatPattern';
import { CalendarContext } from './CalendarContext';
import { CalendarDay } from './CalendarDay';
import { CalendarHeader } from './CalendarHeader';
import { type DayRange, rangeAfterPress } from './DayRange';

interface Props {
  range: DayRange;
  /** Called after every press on a day, also while the range has no end yet. */
  onChange: (range: DayRange) => void;
  /** The first day that can be chosen, as "2026-05-10". */
  minDay: string;
  /** For screens that follow the device's dark mode. */
  colors?: SemanticColors;
}

/** A month calendar in the device's locale on which two presses choose a range of days. */
export function RangeCalendar({ range, onChange, minDay, colors = light }: Props) {
  const pressDay = (day: string) => onChange(rangeAfterPress(range, day));
  return (
    <CalendarContext value={{ range, minDay, colors, pressDay }}>
      <Calendar
        current={range.start ?? minDay}
        firstDay={dateLocale().options?.weekStartsOn}
        hideExtraDays
        customHeader={CalendarHeader}
        dayComponent={CalendarDay}
        theme={THEME}
      />
    </CalendarContext>
  );
}

const THEME = { calendarBackground: 'transparent', weekVerticalMargin: 2 };
