/*
 * Lets the user narrow down events by text, days, time slot and sort order, and keeps the chosen
 * values in one state object. All four controls report to the same change function, which stores
 * the new value and hands the parent a complete query built from the whole set, so the parent
 * never has to merge filters itself. Nothing is sent on mount; the parent must start with a query
 * of its own.
 */
import { useT } from 'attendee-common';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventSort, TransferrableEventsQuery } from '../../data/transfers/transferRecords';
import { formatTimeRange } from '../../formatting/dateTexts';
import { Heading } from '../../screenKit/texts';
import { useIsShortScreen } from '../../screenKit/useIsShortScreen';
import { DateRangeFilter } from './DateRangeFilter';
import { type EventFilters, NO_FILTERS, toEventsQuery } from './EventFilters';
import { FilterDropdown } from './FilterDropdown';
import { SearchField } from './SearchField';

interface Props {
  order: string;
  attendee: string;
  /** Receives the new query after every change of a filter. */
  update: (query: TransferrableEventsQuery) => void;
}

export function EventFilterBar({ order, attendee, update }: Props) {
  const t = useT();
  const [filters, setFilters] = useState(NO_FILTERS);
  const gap = useIsShortScreen() ? 8 : 12;

  // Name ties the value to its filter, so that a day range can't end up in the slot.
  function change<Name extends keyof EventFilters>(name: Name, value: EventFilters[Name]) {
    // SearchField also reports its empty text shortly after mounting. That equals the search of
    // NO_FILTERS and stops here, as does clearing a dropdown that has no value. Day ranges are
    // compared by identity, so a new object with the same bounds still goes through.
    if (value === filters[name]) return;
    // The state variable keeps its old value until the next render, so the query has to be built
    // from this copy.
    const changed = { ...filters, [name]: value };
    setFilters(changed);
    update(toEventsQuery(order, attendee, changed));
  }

  return (
    <View style={[styles.bar, { gap }]}>
      <Heading size="md">Choose a new event or time</Heading>
      <SearchField onSearch={text => change('search', text)} />
      <DateRangeFilter range={filters.days} onChange={days => change('days', days)} />
      <View style={styles.dropdowns}>
        <FilterDropdown
          testID="time-filter"
          placeholder={t('Time')}
          data={[{ label: '-', value: '' }, ...TIME_SLOTS.map(toSlotOption)]}
          value={filters.slot}
          onChange={slot => change('slot', slot)}
        />
        <FilterDropdown<EventSort>
          testID="sort-filter"
          placeholder={t('Sort')}
          data={[
            { label: t('Sort'), value: '' },
            { label: t('Name'), value: 'name' },
            { label: t('Date'), value: 'start_date' },
            { label: t('Hour'), value: 'start_time' },
          ]}
          value={filters.sort}
          onChange={sort => change('sort', sort)}
        />
      </View>
    </View>
  );
}

const TIME_SLOTS: [from: string, to: string][] = [
  ['00:00', '08:00'],
  ['08:00', '12:00'],
  ['12:00', '16:00'],
  ['16:00', '20:00'],
  ['20:00', '23:59'],
];

/**
 * The slot from 08:00 to 12:00 gets the value "08:00-12:00". toEventsQuery splits it at the
 * hyphen, so a bound must not contain one.
 */
const toSlotOption = ([from, to]: [string, string]) => ({
  label: formatTimeRange(from, to),
  value: `${from}-${to}`,
});

const styles = StyleSheet.create({
  bar: { paddingBottom: 16 },
  dropdowns: { flexDirection: 'row', gap: 12 },
});
