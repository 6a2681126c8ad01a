/*
 * Shows the event field as a button or as an input, depending on whether it is open. Its text
 * lives in the search input context, so it survives the swap between the two. Each edit updates
 * that text and starts a suggestion lookup, whose results reach the parent through
 * `onEventSearchFieldUpdate`.
 */
import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import { useSearchInput } from '../../state/SearchInputProvider';
import type { Suggestions } from '../suggestions/Suggestions';
import { useSuggestionLookup } from '../suggestions/useSuggestionLookup';
import { ClosedInputBar, OpenInputBar } from './InputBar';

interface Props {
  /** The field is open. */
  isSearchPressed: boolean;
  setIsSearchPressed: () => void;
  /**
   * Receives the text to search for, so that it doesn't depend on the shared text being up to
   * date.
   */
  handleSearchButtonPressed: (text: string) => void;
  onEventSearchFieldUpdate: (suggestions: Suggestions) => void;
  isAuthenticated: boolean;
  largerTextSize: boolean;
}

/** The event field. It edits the shared search text and looks up suggestions for it. */
export function SearchInputBar({
  isSearchPressed,
  setIsSearchPressed,
  handleSearchButtonPressed,
  onEventSearchFieldUpdate,
  isAuthenticated,
  largerTextSize,
}: Props) {
  const t = useT();
  const { searchInput, setSearchInput } = useSearchInput();
  const lookUpSuggestions = useSuggestionLookup(onEventSearchFieldUpdate, isAuthenticated);
  const placeholder = t('Search events...');

  // The lookup gets the new text directly, since `searchInput` keeps its old value until the next
  // render. Clearing comes through here too, with an empty string, so the suggestions follow the
  // emptied field.
  function edit(text: string) {
    setSearchInput(text);
    lookUpSuggestions(text);
  }

  // With no text, the placeholder is both shown and spoken; with "jazz", the field shows "jazz"
  // and is announced as "Search, jazz".
  if (!isSearchPressed) {
    return (
      <ClosedInputBar
        icon={icons.custom.ActionSearch}
        text={searchInput || placeholder}
        accessibilityLabel={searchInput ? `${t('Search')}, ${searchInput}` : placeholder}
        isPlaceholder={!searchInput}
        largerTextSize={largerTextSize}
        onPress={setIsSearchPressed}
      />
    );
  }
  return (
    <OpenInputBar
      icon={icons.custom.ActionSearch}
      value={searchInput}
      placeholder={placeholder}
      largerTextSize={largerTextSize}
      returnKeyType="search"
      onChangeText={edit}
      // The last change may have come in the same task, before React renders.
      onSubmitEditing={({ nativeEvent }) => handleSearchButtonPressed(nativeEvent.text)}
      clearLabel={t('Clear search')}
      onClear={() => edit('')}
    />
  );
}
