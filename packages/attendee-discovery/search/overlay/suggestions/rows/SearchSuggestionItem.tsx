/*
 * Draws a query that the user can search for, either a completion of the typed text or a trending
 * search. A press passes the query to the parent. The two sources differ only in the mark at the
 * end of trending rows, which screen readers skip, so the button is named by its query text.
 */
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, View } from 'react-native';
import { QueryLine } from './QueryLine';
import { pressableRow, rowStyles } from './rowStyles';

interface Props {
  source: 'autocomplete' | 'trending';
  query: string;
  searchInput: string;
  onSelectSearchQuery: (query: string) => void;
}

export function SearchSuggestionItem({ source, query, searchInput, onSelectSearchQuery }: Props) {
  return (
    <Pressable accessibilityRole="button" onPress={() => onSelectSearchQuery(query)} style={pressableRow}>
      <QueryLine icon={icons.custom.ActionSearch} query={query} searchInput={searchInput} />
      {source === 'trending' && (
        <View testID="trending-mark" style={rowStyles.box}>
          <PellucineIcon as={icons.custom.SymbolTrendingUp} size="md" aria-hidden />
        </View>
      )}
    </Pressable>
  );
}
