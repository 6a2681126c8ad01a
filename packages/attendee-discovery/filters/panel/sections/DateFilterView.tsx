/*
 * Renders the date choices as a radio section bound to the date picker context, so a choice takes
 * effect there and not through a prop of the caller. The start and end dates held in that context
 * also go into the titles of the options.
 */
import { useT } from 'attendee-common';
import { DateOption } from '../../../search/DateOption';
import { RadioSection } from '../../controls/RadioSection';
import { useDatePickerContext } from '../../datePicker/DatePickerProvider';
import { getDateOptionTitle } from '../../getDateOptionTitle';

const DATE_KEYS = Object.values(DateOption);

export function DateFilterView({ isActiveSearch }: { isActiveSearch: boolean }) {
  const t = useT();
  const { selectedDate, startDate, endDate, setSelectedDate, setStartDate, setEndDate } =
    useDatePickerContext();

  // Drops the picked range along with the choice, so dates from an earlier pick can't linger
  // behind a new option.
  function choose(option: DateOption) {
    setSelectedDate(option);
    setStartDate(undefined);
    setEndDate(undefined);
  }

  return (
    <RadioSection
      title={t('Date', { _context: 'Date filter title' })}
      dataKeys={DATE_KEYS}
      getDataItemTitle={key => getDateOptionTitle({ key, startDate, endDate })}
      selected={selectedDate}
      setSelected={choose}
      includeDatePicker
      isActiveSearch={isActiveSearch}
    />
  );
}
