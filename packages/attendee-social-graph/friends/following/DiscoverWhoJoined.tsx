/*
 * Titles the suggestions in the following list and links to all of them when the list has room for
 * only some.
 */
import { useMixedLinkTo, useT } from 'attendee-common';
import { Heading, HStack, Pressable } from 'pellucine';
import { useSuggestionsData } from '../../data/relationships/useSuggestionsData';
import { Routes } from '../../Routes';
import { SectionHeader } from '../list/SectionHeader';
import { MAX_LISTED_SUGGESTIONS } from './getFollowingViewItems';

export function DiscoverWhoJoined() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  // The list's own data is reused, so mounting this title sends no further request. With a limit
  // of 4, four suggestions show no link and a fifth brings "See all (5)".
  const { suggestions } = useSuggestionsData({ refetchOnMount: false });

  return (
    <HStack alignItems="flex-end" justifyContent="space-between" flexWrap="wrap">
      <SectionHeader>{t("Discover who's joined")}</SectionHeader>
      {suggestions.length > MAX_LISTED_SUGGESTIONS && (
        <Pressable
          accessibilityRole="button"
          px="$4"
          pb="$1.5"
          hitSlop={10}
          onPress={() => linkTo(`/${Routes.socialOnboarding}?skipToSuggestions=true`)}
        >
          <Heading size="xs" color="$textLink">{`${t('See all')} (${suggestions.length})`}</Heading>
        </Pressable>
      )}
    </HStack>
  );
}
