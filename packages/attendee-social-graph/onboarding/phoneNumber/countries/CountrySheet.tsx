/*
 * Lets the user pick a country from a sheet with a search field. The sheet holds the search text
 * and the region names; the list inside it sorts the countries by those names and filters them for
 * each search. A pick only reports the country code, and closing the sheet afterwards is up to the
 * parent. The names can change while the sheet is in use, because the device's locale is read
 * asynchronously.
 */
import { getDeviceLocale, Logger, NothingFound, SheetHeader, useT } from 'attendee-common';
import { type CountryCode, getCountries } from 'libphonenumber-js/max';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetDragIndicatorWrapper,
  ActionsheetItem,
  ActionsheetItemText,
  ActionsheetVirtualizedList,
  Box,
} from 'pellucine';
import { useEffect, useMemo, useState } from 'react';
import { type CountryItem, searchCountries, toSortedCountryItemsWithFlag } from './countryItems';
import { type RegionNames, regionNamesFor } from './regionNamesFor';
import { SearchInputField } from './SearchInputField';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  onPick: (country: CountryCode) => void;
}

export function CountrySheet({ isOpen, onClose, onPick }: Props) {
  const t = useT();
  // Read here and not in the list, so that the locale is requested on mounting and can be known
  // before the sheet opens.
  const regionNames = useRegionNames();
  const [search, setSearch] = useState('');
  const title = t('Countries', { _comment: 'Title of the country picker' });

  return (
    <Actionsheet isOpen={isOpen} onClose={onClose} snapPoints={[75]}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={title}>
        <ActionsheetDragIndicatorWrapper>
          <ActionsheetDragIndicator />
        </ActionsheetDragIndicatorWrapper>
        <Box w="$full" p="$2">
          <SheetHeader title={title} />
        </Box>
        <SearchInputField input={search} onInputChange={setSearch} />
        <CountryList regionNames={regionNames} search={search} onPick={onPick} />
      </ActionsheetContent>
    </Actionsheet>
  );
}

/** In English until the device's language is known. */
function useRegionNames() {
  const [localeCode, setLocaleCode] = useState('en');

  useEffect(() => {
    // A failed read is only logged; the names then stay in English.
    getDeviceLocale().then(setLocaleCode, error => Logger.log('Logger', 'Error reading the locale', error));
  }, []);

  return regionNamesFor(localeCode);
}

/** A component of its own, so that the countries are sorted only once the sheet opens. */
function CountryList({
  regionNames,
  search,
  onPick,
}: Pick<Props, 'onPick'> & { regionNames: RegionNames; search: string }) {
  // The sort is tied to the identity of `regionNames`: a new object means a new sort, even for the
  // same locale. The search only filters the sorted items, so they keep their order.
  const t = useT();
  // The compiler would sort again with each typed letter, and each comparison is a native call on a phone.
  const countries = useMemo(() => toSortedCountryItemsWithFlag(getCountries(), regionNames), [regionNames]);
  // An empty search shows the full list, since each text contains the empty string. Country codes
  // are unique, so they identify the rows however the search changes the positions.
  return (
    <ActionsheetVirtualizedList<CountryItem>
      data={searchCountries(countries, search)}
      initialNumToRender={4}
      getItemCount={items => items.length}
      getItem={(items, index) => items[index]}
      keyExtractor={item => item.id}
      ListEmptyComponent={<NothingFound text={t("We couldn't find that country.")} />}
      renderItem={({ item }) => (
        <ActionsheetItem onPress={() => onPick(item.id)}>
          <ActionsheetItemText flexShrink={1}>{item.title}</ActionsheetItemText>
        </ActionsheetItem>
      )}
    />
  );
}
