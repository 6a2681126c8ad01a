/*
 * Lays out an author's profile as one card: picture, name and location in a row, then the summary
 * and the social links. The page takes a loaded profile and passes parts of it to small private
 * components, which keep no state. Going back is left to the caller.
 */
import { color, useLineLimit } from 'attendee-common';
import { HStack, Icon, icons, Text, VStack } from 'pellucine';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AvatarCollection } from '../avatars/AvatarCollection';
import type { GuideProfile } from '../data/model/Guide';
import { Sizes } from '../styles/Sizes';
import { Spacing } from '../styles/Spacing';
import { fonts } from '../styles/themeTokens';
import { fontSize, lineHeight } from '../styles/typography';
import { BackControl } from './BackControl';
import { cutSummary } from './cutSummary';
import { ProfileScreenTestId } from './ProfileScreenTestId';
import { SocialLinks } from './SocialLinks';

/**
 * The back control stands outside the scroll view, so it stays in place while the card scrolls.
 */
export function AuthorProfilePage({ owner, onBack }: { owner: GuideProfile; onBack: () => void }) {
  return (
    <>
      <BackControl onBack={onBack} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <VStack testID={ProfileScreenTestId.Profile.Card} space="lg" style={styles.card}>
          <HStack space="lg" alignItems="center">
            <AuthorImage owner={owner} verified={owner.verified} />
            <Details name={owner.displayName} location={owner.location} />
          </HStack>
          <Summary summary={owner.description} />
          <SocialLinks
            authorId={owner.profileId}
            authorName={owner.displayName}
            socialLinks={owner.socials}
          />
        </VStack>
      </ScrollView>
    </>
  );
}

/**
 * The avatar component takes a list, so the single owner is wrapped in one. The badge is
 * positioned absolutely against this outer view and sits on the picture's lower right corner.
 * Without `verified` there is no badge.
 */
function AuthorImage({ owner, verified }: { owner: GuideProfile; verified?: boolean }) {
  return (
    <View testID={ProfileScreenTestId.Profile.Image}>
      <AvatarCollection users={[owner]} size={88} />
      {verified && (
        <Icon
          as={icons.custom.PersonVerified}
          size="xl"
          stroke={color.text.white}
          color={color.background.brandStaticBase}
          style={styles.badge}
        />
      )}
    </View>
  );
}

function Details({ name, location }: { name?: string; location?: string }) {
  // The limits come from a hook, so that they can give way at larger type. Both are read up front,
  // even without a location, because hooks must run in the same order on every render.
  const nameLines = useLineLimit(2);
  const locationLines = useLineLimit(1);
  // An empty location must end in null. With `&&` the empty string itself would become a child of
  // the view, and React Native allows strings only inside a text.
  return (
    <View testID={ProfileScreenTestId.Profile.Details} style={styles.details}>
      <Text
        numberOfLines={nameLines}
        fontSize={fontSize.lg}
        lineHeight={lineHeight.lg}
        fontFamily={fonts.medium}
      >
        {name}
      </Text>
      {location ? (
        <Text numberOfLines={locationLines} fontSize={fontSize.md} lineHeight={lineHeight.md}>
          {location}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The default covers only undefined, so that `cutSummary` gets a string for a profile without a
 * description. The text element is rendered even then.
 */
function Summary({ summary = '' }: { summary?: string }) {
  return (
    <Text testID={ProfileScreenTestId.Profile.Summary} fontSize={fontSize.sm} lineHeight={lineHeight.sm}>
      {cutSummary(summary)}
    </Text>
  );
}

/**
 * `details` takes the width left beside the picture, so a long name wraps or is cut instead of
 * running out of the card.
 */
const styles = StyleSheet.create({
  card: {
    margin: Spacing.lg,
    padding: Spacing.lg,
    borderRadius: Sizes.radius.md,
    backgroundColor: color.background.surface,
  },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  details: { flex: 1 },
});
