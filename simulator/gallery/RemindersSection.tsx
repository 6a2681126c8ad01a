import {
  hasUserSkippedNotifications,
  LocationReminder,
  NotificationReminderBottomSheet,
  storage,
  UserLocation,
} from 'attendee-common';
import { Button, ButtonText, Text } from 'pellucine';
import { type ComponentProps, useEffect, useState } from 'react';
import { Specimen, Specimens } from './Specimens';

/** What the app asks its users for, as the screens that embed it do. */
export function RemindersSection() {
  return (
    <>
      <Specimens title="Location">
        <Specimen name="as a reminder">
          <LocationPicker label="Remind me of my location" />
        </Specimen>
        <Specimen name="as the picker of the account, at a height of its own">
          <LocationPicker label="Change my location" showNotNowButton={false} customSnapPoints={[50]} />
        </Specimen>
        <Specimen name="what every other root hears">
          <HeardLocation />
        </Specimen>
      </Specimens>
      <Specimens title="Notifications">
        <Specimen name="offered after they were skipped, once">
          <SkippedNotifications />
        </Specimen>
      </Specimens>
    </>
  );
}

function LocationPicker({
  label,
  ...props
}: { label: string } & Partial<ComponentProps<typeof LocationReminder>>) {
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <Opener label={label} onPress={() => setIsShown(true)} />
      <LocationReminder
        showLocationReminderSheet={isShown}
        handleOpenLocationReminderSheet={() => setIsShown(true)}
        handleCloseLocationReminderSheet={() => setIsShown(false)}
        {...props}
      />
    </>
  );
}

function HeardLocation() {
  const [name, setName] = useState('nothing yet');
  useEffect(() => UserLocation.subscribe(location => setName(location?.name ?? 'no location')), []);
  return <Text>{`Heard: ${name}`}</Text>;
}

function SkippedNotifications() {
  const [isShown, setIsShown] = useState(false);
  const [visits, setVisits] = useState<string[]>([]);

  async function visit() {
    const isDue = await hasUserSkippedNotifications();
    setIsShown(isDue);
    setVisits([...visits, isDue ? 'asked' : 'not asked']);
  }

  return (
    <>
      <Opener
        label="Skip notifications"
        onPress={() => storage.set('hasSkippedNotificationsScreen', 'true')}
      />
      <Opener label="Come back to Discover" onPress={visit} />
      <Text>{`Visits: ${visits.join(', ') || 'none'}`}</Text>
      <NotificationReminderBottomSheet
        showReminderSheet={isShown}
        handleCloseReminderSheet={() => setIsShown(false)}
      />
    </>
  );
}

const Opener = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button size="sm" variant="outline" onPress={onPress}>
    <ButtonText>{label}</ButtonText>
  </Button>
);
