/*
 * Draws the collapsed search bar, with a leading round button, one or two lines of text and the
 * filter button. While a search is active it shows the query and a way back to the feed; otherwise
 * it shows an invitation and a search icon. The query and the filter count come from the search
 * context, and every press is passed to the parent's callbacks. Pressing the bar outside its
 * buttons also opens the search, after recording the tap.
 */
import { color, font, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSearchContext } from '../../state/SearchProvider';
import { trackSearchbarTap } from '../overlayAnalytics';
import { FilterButton } from './FilterButton';
import { RoundButton } from './RoundButton';

/** What the collapsed bar invites the user to find. */
export const SearchType = {
  thingsToDo: 'things to do',
  creators: 'creators',
} as const;

interface Props {
  /** An empty one hides the location line. */
  locationName: string;
  /**
   * Left out, it means things to do. A value that isn't in `SearchType` is allowed and goes into a
   * general sentence.
   */
  searchType?: string;
  isActiveSearch: boolean;
  didTapSearchButton: () => void;
  didTapFilterButton: () => void;
  didTapResetButton: () => void;
  /**
   * Gives the first line one fixed style in both states, instead of the one picked by
   * `isActiveSearch`.
   */
  largerTextSize: boolean;
}

/** The bar floats over the feed, which leaves it room for no more. */
const MAX_SCALE = 1.5;

/** The collapsed search bar: what is searched and where, and the filter button. */
export function SearchButton({
  locationName,
  searchType,
  isActiveSearch,
  didTapSearchButton,
  didTapFilterButton,
  didTapResetButton,
  largerTextSize,
}: Props) {
  const t = useT();
  const { eventSearchState, appliedFiltersCount } = useSearchContext();
  // Called even when the query is shown instead, because a hook can't depend on `isActiveSearch`.
  const invitation = useInvitation(searchType ?? SearchType.thingsToDo);
  // The emphasis changes sides: with results showing, the query is bold and the place subtle; on
  // the feed, the invitation is subtle and the place bold.
  const [mainStyle, locationStyle] = isActiveSearch
    ? [styles.bold, styles.subtle]
    : [styles.subtle, styles.bold];

  function openFromBar() {
    trackSearchbarTap(isActiveSearch);
    didTapSearchButton();
  }

  // The outer pressable is neither an accessibility element nor a tab stop. Otherwise it would
  // merge its contents into one element, and a screen reader couldn't reach the round buttons
  // inside. Those buttons take their own touches, so pressing one doesn't also trigger the bar.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={openFromBar} style={styles.bar}>
      {isActiveSearch ? (
        <RoundButton label={t('Back')} onPress={didTapResetButton}>
          <PellucineIcon as={icons.custom.ArrowChevronLeft} size="xl" aria-hidden />
        </RoundButton>
      ) : (
        <RoundButton label={t('Search')} onPress={didTapSearchButton}>
          <PellucineIcon as={icons.custom.ActionSearch} size="md" aria-hidden />
        </RoundButton>
      )}
      <View style={styles.lines}>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_SCALE}
          style={largerTextSize ? styles.larger : mainStyle}
        >
          {isActiveSearch ? eventSearchState.q || t('All events') : invitation}
        </Text>
        {locationName ? (
          <Text numberOfLines={1} maxFontSizeMultiplier={MAX_SCALE} style={locationStyle}>
            {t('in {locationName}', { locationName, _context: 'Location name of the search' })}
          </Text>
        ) : null}
      </View>
      <FilterButton count={appliedFiltersCount} onPress={didTapFilterButton} />
    </Pressable>
  );
}

/**
 * The two known types have whole sentences of their own, which can be translated freely. Any other
 * type is inserted as it is, so "concerts" gives "Find concerts" with that word untranslated.
 */
function useInvitation(searchType: string) {
  const t = useT();
  if (searchType === SearchType.thingsToDo) return t('Find things to do');
  if (searchType === SearchType.creators) return t('Find creators');
  return t('Find {searchType}', { searchType, _context: 'Find by search type' });
}

/**
 * The height is a minimum, so scaled text can make the bar taller. The radius of 30 gives fully
 * round ends at the minimum height of 60.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 30,
    backgroundColor: color.background.surface,
    boxShadow: `0 2px 8px ${color.shadow.elevation1}`,
  },
  lines: { flex: 1, marginRight: 8 },
  bold: { fontFamily: font.family.bold, fontSize: 15, lineHeight: 20, color: color.text.corefgBase },
  subtle: {
    fontFamily: font.family.regular,
    fontSize: 13.5,
    lineHeight: 18,
    color: color.text.corefgTertiary,
  },
  larger: { fontFamily: font.family.bold, fontSize: 14, color: color.text.corefgTertiary },
});
