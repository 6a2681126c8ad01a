/*
 * Shows up to ten suggested people and organizers in a row that scrolls sideways. Dismissed ids
 * are filtered out of the profiles first, and everything after that works on the remaining list:
 * the cards, the closing message, the tile and its destination. Cards report back through
 * callbacks, which track the action, store the dismissal or ask for a refresh of the suggestions.
 * The shield around the cards ignores taps just after the list has changed under the finger.
 */
import { ChangeShield, ShieldedItem, useExperimentEnabled, useMixedLinkTo, useT } from 'attendee-common';
import { RelationshipType } from 'attendee-social-graph';
import { Button, ButtonIcon, ButtonText, icons } from 'pellucine';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ORGANIZER_RECOMMENDATIONS_EXPERIMENT } from '../../config/experiments';
import { ROUTES } from '../../config/ROUTES';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../telemetry/heapEvents';
import type { FeedProfile } from '../model/profiles';
import { trackLateralScroll, useFirstLateralScroll } from '../sections/lateralScroll';
import { AllDismissedView } from './AllDismissedView';
import { AnimatedDismissCard } from './AnimatedDismissCard';
import { CARD_GAP, CARD_SLOT, CARD_STEP } from './cardSizes';
import { PeopleYouMayKnowLoadingState } from './PeopleYouMayKnowLoadingState';
import { requestPeopleRefresh } from './requestPeopleRefresh';
import { SectionDescription } from './SectionDescription';
import { useDismissedProfiles } from './useDismissedProfiles';

interface Props {
  profiles: readonly FeedProfile[];
  sectionKey: string;
  isLoading?: boolean;
  isAuthenticated: boolean;
}

/**
 * Limits the cards and the skeleton. "View all" appears only from the eleventh profile on.
 */
const MAX_CARDS = 10;
const PATHS = { followings: ROUTES.FollowingsScreen, followers: ROUTES.FollowersScreen };

export function PeopleYouMayKnowCarousel({
  profiles,
  sectionKey,
  isLoading = false,
  isAuthenticated,
}: Props) {
  const linkTo = useMixedLinkTo();
  const hasOrganizers = useExperimentEnabled(ORGANIZER_RECOMMENDATIONS_EXPERIMENT);
  const onScroll = useFirstLateralScroll(CARD_STEP, () => trackLateralScroll(sectionKey));
  const { dismissedIds, dismiss } = useDismissedProfiles();
  // Holds the list in which a request was accepted, not a flag, so it lapses without being reset.
  // Accepting in list A makes `hasFollowers` true; dismissing a card yields a list B, which is not
  // A, and the relationships decide again. This relies on `useMemo` keeping the same array between
  // renders.
  const [acceptedIn, setAcceptedIn] = useState<Props['profiles']>();

  // An accepted request decides where "View all" leads only until this list changes.
  const shown = useMemo(
    () => profiles.filter(({ id }) => !dismissedIds.includes(id)),
    [profiles, dismissedIds],
  );
  // Looks at all remaining profiles, also those beyond the ten on display, because "View all"
  // stands for them too.
  const hasFollowers =
    acceptedIn === shown ||
    shown.some(({ relationship }) => relationship.in?.type === RelationshipType.FOLLOW);

  function track(action: string, params: Record<string, string>) {
    const screen = HEAP_SCREENS.FEED;
    trackEvent({ action, category: screen, label: sectionKey, params: { Screen: screen, ...params } });
  }

  // Tracks on each call, so repeated taps have to be stopped before they get here. The promise
  // must be returned: the card waits for it to learn whether to stay away or come back.
  function dismissCard(userId: string) {
    track(HEAP_EVENTS.PEOPLE_YOU_MAY_KNOW_DISMISS, { userId });
    return dismiss(userId);
  }

  // Asks for the refresh before leaving, as the user may change relationships on the screen that
  // opens, and the suggestions would then be out of date.
  function goTo(destination: keyof typeof PATHS) {
    requestPeopleRefresh();
    linkTo(PATHS[destination]);
  }

  // The destination is fixed once, so the tracked value and the opened screen agree.
  function viewAll() {
    const destination = hasFollowers ? 'followers' : 'followings';
    track(HEAP_EVENTS.PEOPLE_YOU_MAY_KNOW_VIEW_ALL, { destination });
    goTo(destination);
  }

  // Loading comes first, so that the closing message doesn't show while new profiles are on their
  // way. Both early returns must stay below the hooks, which React needs to run in the same order
  // on every render.
  if (isLoading) return <PeopleYouMayKnowLoadingState count={Math.min(profiles.length, MAX_CARDS)} />;
  if (shown.length === 0) return <AllDismissedView />;
  return (
    <>
      <SectionDescription hasOrganizers={hasOrganizers} />
      <ScrollView
        testID="people-carousel"
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={styles.cards}
      >
        <ChangeShield items={shown.map(({ id }) => id)}>
          {shown.slice(0, MAX_CARDS).map(profile => (
            <ShieldedItem key={profile.id} item={profile.id}>
              <AnimatedDismissCard
                profile={profile}
                isAuthenticated={isAuthenticated}
                onDismiss={dismissCard}
                onAcceptFollowRequest={() => setAcceptedIn(shown)}
                onAcceptFailed={requestPeopleRefresh}
                toFollowingsScreen={() => goTo('followings')}
                toFollowersScreen={() => goTo('followers')}
              />
            </ShieldedItem>
          ))}
        </ChangeShield>
        {shown.length > MAX_CARDS && !hasOrganizers && <ViewAllTile onPress={viewAll} />}
      </ScrollView>
    </>
  );
}

/**
 * As wide as a card's slot, so it sits in the row like one more card.
 */
function ViewAllTile({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <View style={styles.viewAll}>
      <Button testID="people-you-may-know-view-all-button" variant="link" onPress={onPress}>
        <ButtonText>{t('View all')}</ButtonText>
        <ButtonIcon as={icons.ChevronRight} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  // The scroll view clips, so the cards' shadows need room inside it.
  cards: { gap: CARD_GAP, paddingHorizontal: 16, paddingVertical: 4 },
  viewAll: { width: CARD_SLOT, alignItems: 'center', justifyContent: 'center' },
});
