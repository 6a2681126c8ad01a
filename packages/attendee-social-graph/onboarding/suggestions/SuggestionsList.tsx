/*
 * Renders a heading, the suggested people and an invitation to bring in friends. The caller owns
 * the data: a follow in a row is reported through onFollowed, and the rows are drawn from whatever
 * suggestions are passed in next. The invitation is the list's footer, so it scrolls with the
 * rows.
 */
import { FlashList, PageTitle, useT } from 'attendee-common';
import { Box, Divider, Text, VStack } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import type { FriendListItem } from '../../data/relationships/FriendListItem';
import { isLargeType } from '../../friends/isLargeType';
import { FriendsNewBadge } from '../../friends/rows/FriendsNewBadge';
import { getNewSince } from '../../friends/rows/getNewSince';
import { PeopleRelationshipRow } from '../../friends/rows/PeopleRelationshipRow';
import { InviteButton } from './InviteButton';

interface Props {
  suggestions: FriendListItem[];
  onFollowed: (userId: string) => void;
  onLayout: () => void;
}

export function SuggestionsList({ suggestions, onFollowed, onLayout }: Props) {
  const t = useT();
  // Counts every row passed in, so a person the caller keeps after a follow still counts in the
  // title.
  const numberOfFriends = suggestions.length;
  // Above the list it would leave no room for the people.
  const scrollsHeading = isLargeType(useWindowDimensions().fontScale);
  // Shown in one of two places below: fixed above the list, or as its header when the type is
  // large. With 0 suggestions the title changes and the note on follow requests is left out.
  const heading = (
    <VStack space="lg" p="$4">
      <PageTitle testID="suggested-friends-title">
        {numberOfFriends > 0
          ? t('We found {numberOfFriends} of your friends', { numberOfFriends })
          : t("We don't have more suggestions")}
      </PageTitle>
      {numberOfFriends > 0 && (
        <Text testID="suggested-friends-info-text">
          {t('Friends will need to accept your follow request before you can see their activity.')}
        </Text>
      )}
    </VStack>
  );

  // The box fills what a fixed heading leaves free. onLayout reports that this area was measured,
  // not that rows were drawn.
  return (
    <>
      {!scrollsHeading && heading}
      <Box flex={1} onLayout={onLayout}>
        <FlashList
          data={suggestions}
          keyExtractor={person => person.id}
          renderItem={({ item }) => (
            <PeopleRelationshipRow
              item={item}
              onFollow={onFollowed}
              badge={<FriendsNewBadge createdAt={getNewSince(item)} />}
            />
          )}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={scrollsHeading ? heading : undefined}
          ListFooterComponent={InviteFriendsSuggestion}
        />
      </Box>
    </>
  );
}

function InviteFriendsSuggestion() {
  const t = useT();
  return (
    <VStack space="lg" p="$4" alignItems="center">
      <Divider />
      <Text testID="invite-friends-suggestion-title" size="lg" fontFamily="$medium" textAlign="center">
        {t('Wanna invite some friends to Quorvia?')}
      </Text>
      <InviteButton buttonText={t('Send invite')} />
    </VStack>
  );
}
