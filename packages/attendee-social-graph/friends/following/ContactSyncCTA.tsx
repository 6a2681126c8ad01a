/*
 * Shows a notice with a button while the contacts permission is denied or blocked, and nothing for
 * other statuses. The parent holds the status, and results of requests made here go back to it
 * through `onStatusChange`.
 */
import { fireAndForget, type PermissionStatus, permissions, useT } from 'attendee-common';
import { Button, ButtonText, Divider, Heading, Icon, icons, Text, VStack } from 'pellucine';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent, trackScreenView } from '../../telemetry/telemetry';
import { VIEWS } from '../../telemetry/views';

interface Props {
  /** Of the contacts permission. */
  status?: PermissionStatus | null;
  onStatusChange: (status: PermissionStatus) => void;
}

/** Asks a user with a verified number to let the app read their contacts. */
export function ContactSyncCTA({ status, onStatusChange }: Props) {
  const t = useT();
  // Android reports a blocked permission as "denied" until it is requested. Only once, because the request itself
  // takes the app out of the foreground and back.
  const [hasAsked, setHasAsked] = useState(Platform.OS !== 'android');
  // Never true on iOS, where `hasAsked` starts as true.
  const mustAsk = status === 'denied' && !hasAsked;

  useEffect(() => {
    trackScreenView({ screen: VIEWS.CANT_ACCESS_CONTACTS });
  }, []);

  // As an effect event it sees the latest `onStatusChange` without being a dependency, so a new
  // callback doesn't ask again. The status is passed on before `hasAsked` is set; a granted
  // permission therefore never flashes the notice.
  const askForAccess = useEffectEvent(() =>
    fireAndForget('Error asking for the contacts permission', async () =>
      onStatusChange(await DeviceContacts.requestAccess()),
    ).then(() => setHasAsked(true)),
  );
  useEffect(() => {
    if (mustAsk) askForAccess();
  }, [mustAsk]);

  function changePermissions() {
    trackEvent({ action: HEAP_EVENTS.CHANGE_PERMISSIONS_CLICKED });
    fireAndForget('Error changing the contacts permission', async () => {
      // On Android the one request has been spent by the time this button shows, so "denied" leads
      // to the settings too. On iOS only "blocked" does.
      if (status === 'blocked' || Platform.OS === 'android') await permissions.openSettings();
      else onStatusChange(await DeviceContacts.requestAccess());
    });
  }

  const isRefused = status === 'denied' || status === 'blocked';
  // `mustAsk` also keeps the notice back while the system's dialog is open.
  if (!isRefused || mustAsk) return null;
  return (
    <VStack space="sm" px="$4" pt="$4" alignItems="center">
      <Icon as={icons.custom.PersonGroup} size={32} />
      <Heading size="md" textAlign="center">
        {t("We can't access your contacts")}
      </Heading>
      <Text size="sm" textAlign="center">
        {t("Please update permissions in your device's settings.")}
      </Text>
      <Button size="sm" px="$4" my="$2" onPress={changePermissions}>
        <ButtonText>{t('Change permissions')}</ButtonText>
      </Button>
      <Divider />
    </VStack>
  );
}
