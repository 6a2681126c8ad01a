import { useT } from 'attendee-common';
import { Button, ButtonText, Divider, Heading, Icon, icons, Text, VStack } from 'pellucine';
import { useEffect } from 'react';
import { trackScreenView } from '../../telemetry/telemetry';
import { VIEWS } from '../../telemetry/views';
import { useContactsAccess } from './useContactsAccess';

/** Asks a user with a verified number to let the app read their contacts. */
export function ContactSyncCTA() {
  const t = useT();
  const { isRefused, changePermissions } = useContactsAccess();

  useEffect(() => {
    trackScreenView({ screen: VIEWS.CANT_ACCESS_CONTACTS });
  }, []);

  if (!isRefused) return null;
  return (
    <VStack space="sm" px="$4" pt="$4" alignItems="center">
      <Icon as={icons.custom.PersonGroup} size={32} />
      <Heading size="md" textAlign="center" maxFontSizeMultiplier={MAX_FONT_SCALE}>
        {t("We can't access your contacts")}
      </Heading>
      <Text size="sm" textAlign="center" maxFontSizeMultiplier={MAX_FONT_SCALE}>
        {t("Please update permissions in your device's settings.")}
      </Text>
      <Button size="sm" px="$4" my="$2" onPress={changePermissions}>
        <ButtonText maxFontSizeMultiplier={MAX_FONT_SCALE}>{t('Change permissions')}</ButtonText>
      </Button>
      <Divider />
    </VStack>
  );
}

// It doesn't scroll, and must leave room for the list.
const MAX_FONT_SCALE = 1.5;
