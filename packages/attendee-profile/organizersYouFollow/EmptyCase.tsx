/*
 * Fills the list's place when the user follows nobody, and offers a way to the home route. The
 * press leaves this screen before it links on, so that the user does not come back to an empty
 * list.
 */
import { useNavigation } from '@react-navigation/native';
import { useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonText, Heading, Icon, icons, Text, VStack } from 'pellucine';
import { EXTERNAL_ROUTES, ROUTES } from '../Routes';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

export function EmptyCase() {
  const t = useT();
  const navigation = useNavigation();
  const linkTo = useMixedLinkTo();

  function discover() {
    // The screen may be the first in its stack, as when a route opens it directly; then there is
    // nothing to go back to.
    if (navigation.canGoBack()) navigation.goBack();
    trackEvent({
      action: HEAP_EVENTS.FIND_SOME_THINGS_TO_DO,
      params: { screen: ROUTES.organizersYouFollow },
    });
    linkTo(`/${EXTERNAL_ROUTES.home}`);
  }

  return (
    <VStack flex={1} px="$4" space="md" alignItems="center" justifyContent="center">
      <Icon as={icons.Megaphone} size="xl" />
      <Heading textAlign="center">{t('Find your kind of fun')}</Heading>
      <Text textAlign="center">
        {t("Follow organizers you like, and be the first to know what's new with them")}
      </Text>
      <Button onPress={discover}>
        <ButtonText>{t('Discover things to do')}</ButtonText>
      </Button>
    </VStack>
  );
}
