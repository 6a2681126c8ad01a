/*
 * Shows the chosen dates on a button and opens a sheet with a calendar to change them. The range
 * belongs to the parent: each press on a day goes up through `onChange` and comes back as `range`,
 * while only the sheet's open state is held here. Days before today can't be chosen.
 */
import { type DayRange, RangeCalendar, SheetHeader, useT, useToday } from 'attendee-common';
import { Actionsheet, ActionsheetBackdrop, ActionsheetContent, icons, Pressable } from 'pellucine';
import { colors, useSemanticColors } from 'pellucine/palette';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatDateRange } from '../../formatting/dateTexts';
import { FilterFace } from './FilterFace';

interface Props {
  /**
   * May have a start without an end while the user is still choosing.
   */
  range: DayRange;
  onChange: (range: DayRange) => void;
}

/** The button of the date range, and the sheet in which it is chosen. */
export function DateRangeFilter({ range, onChange }: Props) {
  const t = useT();
  const palette = useSemanticColors();
  const [isOpen, setOpen] = useState(false);
  const today = useToday();
  // Half a range counts as unset, so the button keeps its prompt until both days are known.
  const label = range.start && range.end ? formatDateRange(range.start, range.end) : undefined;
  const title = t('Select a Date Range');

  // Reports the first day as well, so the parent has to cope with half a range. The sheet stays
  // open until a change brings an end: pressing March 7 leaves it open, and March 6 then completes
  // the range and closes it.
  function change(changed: DayRange) {
    onChange(changed);
    if (changed.end) setOpen(false);
  }

  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setOpen(true)}>
        <FilterFace
          text={label ?? t('Select Dates')}
          icon={icons.custom.Calendar}
          isSet={label !== undefined}
        />
      </Pressable>
      <Actionsheet isOpen={isOpen} onClose={() => setOpen(false)}>
        {/* The backdrop fades in to 50 %. */}
        <ActionsheetBackdrop bg={colors.black['100']} />
        <ActionsheetContent accessibilityLabel={title} height="auto" bg={palette.core.background.base}>
          <View style={styles.header}>
            <SheetHeader title={title} color={palette.core.foreground.base} />
          </View>
          <ScrollView bounces={false} style={styles.scroller} contentContainerStyle={styles.calendar}>
            <RangeCalendar range={range} onChange={change} minDay={today} colors={palette} />
          </ScrollView>
        </ActionsheetContent>
      </Actionsheet>
    </>
  );
}

const styles = StyleSheet.create({
  header: { width: '100%', padding: 8 },
  scroller: { width: '100%' },
  // As high as a month of six weeks, so that the month buttons stay under the finger.
  calendar: { minHeight: 396 },
});
