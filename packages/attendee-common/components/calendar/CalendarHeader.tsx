/*
 * Draws the month title between two arrow buttons, with a row of weekday names below. The month
 * and the `addMonth` callback come from the calendar library as props, while the earliest day and
 * the colours come through the calendar context, because the library creates this component
 * itself. Nothing is stored here: a press asks for a move by one month, and the title changes when
 * a new `month` comes in.
 */
import { type IconComponent, icons, Text } from 'pellucine';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatPattern } from '../../dates/formatPattern';
import { useT } from '../../translations/useT';
import { CELL_SIZE, useCalendar } from './CalendarContext';

interface Props {
  /**
   * Two getters are enough, so the calendar may pass a date object of its own type. Months count
   * from 0, as in `Date`.
   */
  month: Pick<Date, 'getFullYear' | 'getMonth'>;
  /** The weekday of the first column; 0 is Sunday. */
  firstDay?: number;
  /**
   * Takes a signed step: -1 goes back a month, 1 goes forward.
   */
  addMonth: (count: number) => void;
}

/** Replaces the library's header, which knows only English and hides its buttons from screen readers. */
export function CalendarHeader({ month, firstDay = 0, addMonth }: Props) {
  const t = useT();
  const { minDay, colors } = useCalendar();
  // Serves both the title and the lower limit. Strings such as "2027-05-01" sort like dates: with
  // a `minDay` of "2027-05-08", May disables the way back, as "2027-05-01" is not greater, and
  // June, "2027-06-01", enables it.
  const firstOfMonth = new Date(month.getFullYear(), month.getMonth(), 1);
  return (
    <View>
      <View style={styles.row}>
        <MonthButton
          label={t('Previous month', { _comment: 'Calendar button' })}
          icon={icons.custom.ArrowChevronLeft}
          disabled={formatPattern(firstOfMonth, 'yyyy-MM-dd') <= minDay}
          onPress={() => addMonth(-1)}
        />
        <Text bold accessibilityRole="header" color={colors.core.foreground.base} style={styles.month}>
          {formatPattern(firstOfMonth, 'LLLL yyyy')}
        </Text>
        <MonthButton
          label={t('Next month', { _comment: 'Calendar button' })}
          icon={icons.custom.ArrowChevronRight}
          disabled={false}
          onPress={() => addMonth(1)}
        />
      </View>
      <View aria-hidden style={styles.row}>
        {weekdayNames(firstDay).map(name => (
          <Text
            key={name}
            size="sm"
            maxFontSizeMultiplier={1.3}
            color={colors.core.foreground.tertiary}
            style={styles.weekday}
          >
            {name}
          </Text>
        ))}
      </View>
    </View>
  );
}

interface MonthButtonProps {
  label: string;
  icon: IconComponent;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The icon is renamed because JSX takes a lower-case tag for a built-in element. A disabled button
 * is dimmed but keeps its place, so the title does not shift.
 */
function MonthButton({ label, icon: Arrow, disabled, onPress }: MonthButtonProps) {
  const { colors } = useCalendar();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Arrow color={colors.core.foreground.base} width={24} height={24} />
    </Pressable>
  );
}

/** 7 January 2024 was a Sunday. The Brazilian names come unabridged. */
const weekdayNames = (firstDay: number) =>
  Array.from({ length: 7 }, (_, column) =>
    formatPattern(new Date(2024, 0, 7 + firstDay + column), 'EEE').slice(0, 3),
  );

/**
 * Equal `flex` gives each weekday a seventh of the row, to stand above its column of days.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 4 },
  month: { flex: 1, minWidth: 85, fontSize: 16, textAlign: 'center' },
  weekday: { flex: 1, textAlign: 'center' },
  button: { width: CELL_SIZE, height: CELL_SIZE, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
});
