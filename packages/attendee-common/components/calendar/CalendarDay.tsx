/*
 * Draws one day of the range calendar and passes a press on to it. The chosen range, the first
 * allowed day and the colours come from the calendar's context, and the day itself from the
 * library.
 */
import { Text } from 'pellucine';
import { Pressable, StyleSheet, View } from 'react-native';
import type { DateData } from 'react-native-calendars';
import { formatPattern } from '../../dates/formatPattern';
import { CELL_SIZE, useCalendar } from './CalendarContext';

export function CalendarDay({ date }: { date?: DateData }) {
  const { range, minDay, colors, pressDay } = useCalendar();
  if (!date) return null;

  // Days are strings such as '2030-02-09', with the year first and zeros filled in, so comparing
  // them as text follows the calendar.
  const day = date.dateString;
  // A range with only a start counts as one day. Both halves of the band are then cut off at the
  // centre, which leaves no width, and only the circle shows.
  const { start, end = start } = range;
  const isDisabled = day < minDay;
  const isInRange = start !== undefined && end !== undefined && start <= day && day <= end;
  const isBound = day === start || day === end;
  const { core, inverse } = colors;
  // The library counts months from 1 and `Date` from 0. Built from its parts, the date is in local
  // time; parsing the string would take it as UTC and could name the day before.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={formatPattern(new Date(date.year, date.month - 1, date.day), 'PPPP')}
      aria-selected={isInRange}
      disabled={isDisabled}
      onPress={() => pressDay(day)}
      style={[styles.cell, isDisabled && styles.disabled]}
    >
      {isInRange && (
        <View
          style={[
            styles.band,
            { backgroundColor: core.action.fill.pressed },
            day === start && styles.fromCenter,
            day === end && styles.toCenter,
          ]}
        />
      )}
      {/* Without its own native view from the start, Android would fill a square. */}
      <View collapsable={false} style={[styles.circle, isBound && { backgroundColor: core.foreground.base }]}>
        <Text maxFontSizeMultiplier={1.5} color={isBound ? inverse.foreground.base : core.foreground.base}>
          {date.day}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', alignItems: 'center' },
  disabled: { opacity: 0.3 },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  fromCenter: { left: '50%' },
  toCenter: { right: '50%' },
  circle: {
    width: CELL_SIZE,
    height: CELL_SIZE,
    borderRadius: CELL_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
