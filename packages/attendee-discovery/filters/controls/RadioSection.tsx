/*
 * Renders radio rows for a key that the parent holds; a choice goes through `choose`, which
 * updates the parent and then tracks the tap. The option for a custom range is a special case,
 * since it needs dates from another screen. It gets a row only while it is selected, with a link
 * below to edit the range. Otherwise a link to the date picker can take its place.
 */
import { useT } from 'attendee-common';
import { RadioButtonCustom, RadioGroup, Text } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { DateOption } from '../../search/DateOption';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackFilterEvent, trackRadioTap } from '../analytics/filterEvents';
import { DatePickerLink } from './DatePickerLink';
import { InfoPopover } from './InfoPopover';
import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';
import { SectionHeader } from './SectionHeader';

interface Props<Key extends string> {
  title: string;
  dataKeys: readonly Key[];
  getDataItemTitle: (key: Key) => string;
  selected: Key | undefined;
  setSelected: (key: Key) => void;
  /**
   * Returning undefined or an empty string leaves the row without an information text.
   */
  info?: (key: Key) => string | undefined;
  /**
   * Matters only while no custom range is selected; with one, the edit link shows whatever this
   * says.
   */
  includeDatePicker?: boolean;
  isActiveSearch?: boolean;
  /** Also moves the information texts from below their rows into popovers. */
  labelRight?: boolean;
  /**
   * False silences both the radio taps and the "Choose a date" link. The edit link sends no event
   * here in either case.
   */
  sendEvents?: boolean;
}

/** A titled list of mutually exclusive choices. It has no padding of its own. */
export function RadioSection<Key extends string>({
  title,
  dataKeys,
  getDataItemTitle,
  selected,
  setSelected,
  info,
  includeDatePicker = false,
  isActiveSearch,
  labelRight = false,
  sendEvents = true,
}: Props<Key>) {
  const t = useT();
  const hasCustomRange = selected === DateOption.CHOOSE_A_DATE;
  // With "today" selected, the keys "today" and "choose_a_date" give one row. Once a range is
  // selected both show, so the group has a row for its value. The order of `dataKeys` is kept.
  const shownKeys = dataKeys.filter(key => key !== DateOption.CHOOSE_A_DATE || hasCustomRange);

  function choose(key: Key) {
    setSelected(key);
    // The event carries the displayed title, not the key.
    if (sendEvents) trackRadioTap(getDataItemTitle(key), isActiveSearch);
  }

  // The cast to `Key` in `onChange` holds because the rows get their values from `shownKeys`
  // alone. A row added with another value would break it.
  return (
    <View>
      <SectionHeader title={title} />
      <RadioGroup
        testID="radio-group"
        accessibilityLabel={title}
        value={selected}
        onChange={key => choose(key as Key)}
        gap={0}
      >
        {shownKeys.map(key => (
          <RadioRow
            key={key}
            value={key}
            label={getDataItemTitle(key)}
            info={info?.(key)}
            labelRight={labelRight}
          />
        ))}
      </RadioGroup>
      {hasCustomRange && (
        <DatePickerLink
          title={t('Edit date range', { _context: 'Edit date range for search filters' })}
          testID="edit-date-range"
        />
      )}
      {!hasCustomRange && includeDatePicker && (
        <DatePickerLink
          title={t('Choose a date', { _context: 'Choose a date for search filters' })}
          onPress={sendEvents ? () => trackFilterEvent(HEAP_EVENTS.CHOOSE_DATE, isActiveSearch) : undefined}
        />
      )}
    </View>
  );
}

interface RowProps {
  value: string;
  label: string;
  info: string | undefined;
  labelRight: boolean;
}

/**
 * The information text goes to one of two places: into a popover beside a radio with its label at
 * the right, or in small print below the row otherwise.
 */
function RadioRow({ value, label, info, labelRight }: RowProps) {
  return (
    <View>
      <View style={styles.row}>
        <RadioButtonCustom
          testID={value}
          value={value}
          radioLabel={label}
          isLabelRight={labelRight}
          hitSlop={0}
          style={[styles.radio, !labelRight && styles.spread]}
        />
        {info && labelRight ? <InfoPopover text={info} testID={`info-${value}-popover`} /> : null}
      </View>
      {info && !labelRight ? <Text size="xs">{info}</Text> : null}
    </View>
  );
}

/**
 * `spread` pushes the label and the circle to opposite ends, and is left out when the label is at
 * the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  radio: { flex: 1, minHeight: MIN_TOUCH_SIZE, gap: 12 },
  spread: { justifyContent: 'space-between' },
});
