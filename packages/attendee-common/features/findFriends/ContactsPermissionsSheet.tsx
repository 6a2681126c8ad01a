/*
 * Shows a bottom sheet that invites the user to sync contacts, with one button to start and one to
 * read how it works. Whether it is open is not decided here: the sheet reads that from the
 * surrounding `FriendsGoingProvider` and asks it to close. Either button records an analytics
 * event, follows a path through `useMixedLinkTo` and closes the sheet.
 */
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  Button,
  ButtonText,
  Heading,
  icons,
  ScrollView,
  Text,
  VStack,
} from 'pellucine';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { trackEvent } from '../../analytics/trackEvent';
import contactsSyncAnimation from '../../assets/contactsSyncAnimation.json';
import { SheetCloseButton } from '../../components/sheets/SheetCloseButton';
import { useMixedLinkTo } from '../../navigation/useMixedLinkTo';
import { useT } from '../../translations/useT';
import { useFriendsGoingContext } from './FriendsGoingProvider';
import { OnboardingImage } from './OnboardingImage';
import { SURFACE } from './surface';

/** Explains what sharing contacts is good for, and leads there. */
export function ContactsPermissionsSheet() {
  // Throws outside of a `FriendsGoingProvider`. The entry that opens the sheet must stand under
  // the same provider, since each one has a state of its own.
  const { showContactsPermissonSheet, onCloseContactsPermissonSheet } = useFriendsGoingContext();
  return (
    <Actionsheet
      isOpen={showContactsPermissonSheet}
      onClose={onCloseContactsPermissonSheet}
      snapPoints={[70]}
    >
      <ActionsheetBackdrop />
      <Explanation />
    </Actionsheet>
  );
}

/** By itself, so that the animation is loaded for an open sheet only: lists have a closed one in every row. */
function Explanation() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { onCloseContactsPermissonSheet } = useFriendsGoingContext();

  // Both buttons leave through here, each with its own action and path. Following a link doesn't
  // change the provider's state, so the sheet has to be closed as well, or it would still be open
  // when the user comes back.
  function leave(action: string, path: string) {
    trackEvent({ action, params: SURFACE });
    linkTo(path);
    onCloseContactsPermissonSheet();
  }

  return (
    <ActionsheetContent accessibilityLabel={t('Find and follow friends')} bg="$bgLightBase" p="$4">
      <SheetCloseButton icon={icons.custom.ActionClose} alignSelf="flex-end" />
      <ScrollView w="$full" bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
        <OnboardingImage source={contactsSyncAnimation} />
        <VStack w="$full" space="sm" py="$4">
          <Heading textAlign="center">{t('Find and follow friends')}</Heading>
          <Text size="sm" textAlign="center" color="#696c71">
            {t(
              'See the events your friends attend and save by syncing your contacts and choosing who to follow.',
            )}
          </Text>
        </VStack>
        <VStack w="$full" space="sm">
          <Button size="lg" onPress={() => leave(HEAP_EVENTS.FIND_FRIENDS_CLICKED, '/friends/onboarding')}>
            <ButtonText>{t('Find friends')}</ButtonText>
          </Button>
          <Button
            size="lg"
            variant="link"
            onPress={() => leave(HEAP_EVENTS.HOW_IT_WORKS_CLICKED, '/friends/introduction')}
          >
            <ButtonText>{t('How it works')}</ButtonText>
          </Button>
        </VStack>
      </ScrollView>
    </ActionsheetContent>
  );
}
