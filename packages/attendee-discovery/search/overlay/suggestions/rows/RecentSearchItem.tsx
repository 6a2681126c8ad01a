/*
 * Draws a past search with a button that repeats it and a second one that removes it. Both hand
 * the query itself to their callback, so the parent needs no index or id. The row keeps no state:
 * the parent has to take the removed query out of its list.
 */
import { useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, View } from 'react-native';
import { QueryLine } from './QueryLine';
import { pressableRow, rowStyles } from './rowStyles';

interface Props {
  query: string;
  searchInput: string;
  onSelectSearchQuery: (query: string) => void;
  onClearRecentSearch: (query: string) => void;
}

/** The two buttons are siblings: a screen reader can't reach one that is nested in another. */
export function RecentSearchItem({ query, searchInput, onSelectSearchQuery, onClearRecentSearch }: Props) {
  const t = useT();
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('Search for {query}', { query })}
        accessibilityHint={t('Tap to repeat this recent search')}
        onPress={() => onSelectSearchQuery(query)}
        style={state => [pressableRow(state), styles.search]}
      >
        <QueryLine icon={icons.custom.SymbolClockHistory} query={query} searchInput={searchInput} />
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('Remove {query} from recent searches', { query })}
        accessibilityHint={t('Removes this search from your history')}
        onPress={() => onClearRecentSearch(query)}
        style={({ pressed }) => [rowStyles.box, pressed && rowStyles.pressed]}
      >
        <PellucineIcon as={icons.custom.ActionClear} size="md" aria-hidden />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  search: { flex: 1 },
});
