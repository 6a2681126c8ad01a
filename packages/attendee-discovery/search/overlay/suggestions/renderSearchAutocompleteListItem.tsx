/*
 * Turns one row of the list into its element and connects presses to the callbacks in the context.
 * For suggested texts, categories and organizers the click is logged first and the selection
 * passed on afterwards. Recent, trending and event rows go to their components without any logging
 * here.
 */
import { type CategoryItem, isSubCategory } from '../../../data/categories/CategoryItem';
import { getLocalizedCategoryOrSubCategoryName } from '../../../data/categories/translatedCategoryNames';
import type { AutocompleteEvent } from '../../../data/suggestions/readAutocompleteResponse';
import type { AutocompleteListItem } from './buildSearchAutocompleteListItems';
import { AutocompleteItemType } from './rows/AutocompleteItemType';
import { RecentSearchItem } from './rows/RecentSearchItem';
import { SearchSuggestionItem } from './rows/SearchSuggestionItem';
import { SectionTitle } from './rows/SectionTitle';
import { SharedAutocompleteItem } from './rows/SharedAutocompleteItem';
import { SuggestedEventItem } from './rows/SuggestedEventItem';
import { trackCategoryClick, trackCompletionClick, trackOrganizerClick } from './suggestionAnalytics';

/**
 * Shared by all rows of one render, so whatever belongs to a single row has to come from the row
 * itself.
 */
export interface RowContext {
  searchInput: string;
  isAuthenticated: boolean;
  onSelectSearchQuery: (query: string) => void;
  onClearRecentSearch: (query: string) => void;
  onSelectSearchEvent: (event: AutocompleteEvent) => void;
  onSelectSearchCategoryOrSubcategory: (tag: string) => void;
  onSelectSearchOrganizer: (organizerId: string) => void;
}

/**
 * The list keys categories and organizers by their position. Their own keys here give the next one a new button, so that
 * a finger that is down on the old one doesn't press it.
 */
export function renderSearchAutocompleteListItem(row: AutocompleteListItem, context: RowContext) {
  const { searchInput, isAuthenticated, onSelectSearchQuery } = context;
  // Analytics get the text that the user typed, not the text of the row: picking "folk songs"
  // after typing "fol" logs "fol".
  const typing = { query: searchInput, isAuthenticated };

  // There is no default, so a type added to the union needs its own case; without one the function
  // would return undefined.
  switch (row.type) {
    case 'header':
      return <SectionTitle title={row.title} />;
    case 'recent':
      return (
        <RecentSearchItem
          query={row.query}
          searchInput={searchInput}
          onSelectSearchQuery={onSelectSearchQuery}
          onClearRecentSearch={context.onClearRecentSearch}
        />
      );
    case 'trending':
      return (
        <SearchSuggestionItem
          source="trending"
          query={row.query}
          searchInput={searchInput}
          onSelectSearchQuery={onSelectSearchQuery}
        />
      );
    case 'query_search_autocomplete':
      return (
        <SearchSuggestionItem
          source="autocomplete"
          query={row.query}
          searchInput={searchInput}
          onSelectSearchQuery={query => {
            // The typed text was captured at render, so the log keeps it even if the selection
            // then changes the input.
            trackCompletionClick(typing);
            onSelectSearchQuery(query);
          }}
        />
      );
    case 'event':
      return <SuggestedEventItem event={row.event} onSelect={context.onSelectSearchEvent} />;
    // The tag does three jobs: it is the key, it finds the translated name, and it is what the
    // selection passes on. The display name from the response goes along with it to the
    // translation.
    case 'category':
      return (
        <SharedAutocompleteItem
          key={row.category.tag}
          type={AutocompleteItemType.CATEGORY}
          title={getLocalizedCategoryOrSubCategoryName(row.category.tag, row.category.displayName)}
          parentCategoryName={parentNameOf(row.category)}
          onPress={() => {
            trackCategoryClick(row.category, typing);
            context.onSelectSearchCategoryOrSubcategory(row.category.tag);
          }}
        />
      );
    // The id serves as key and as the value to open, so two organizers with the same title remain
    // different buttons.
    case 'organizer':
      return (
        <SharedAutocompleteItem
          key={row.organizer.organizer_id}
          type={AutocompleteItemType.ORGANIZER}
          title={row.organizer.title}
          imageUrl={row.organizer.imageUrl}
          onPress={() => {
            trackOrganizerClick(typing);
            context.onSelectSearchOrganizer(row.organizer.organizer_id);
          }}
        />
      );
  }
}

/**
 * A subcategory such as Folk gets the name of its parent, Music, to show beside its title. A top
 * category gets undefined. A missing parent tag or name is passed on as an empty text, since the
 * lookup is given strings.
 */
const parentNameOf = (category: CategoryItem) =>
  isSubCategory(category)
    ? getLocalizedCategoryOrSubCategoryName(
        category.parentCategoryTag ?? '',
        category.parentCategoryName ?? '',
      )
    : undefined;
