/*
 * Opens the sheets that ask for a location and for notifications, each from a button. A small
 * wrapper holds whether its sheet is open, and the sheet reports back through handlers. Another
 * specimen subscribes to the user's location and writes down what it hears, so a choice made in
 * one place can be followed in another.
 */
import { LocationReminder, NotificationReminderBottomSheet, UserLocation } from 'attendee-common';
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
        <Specimen name="as a reminder">
          <NotificationReminder />
        </Specimen>
      </Specimens>
    </>
  );
}

/**
 * The props that open and close the sheet are supplied here, which is why the type makes all of
 * them optional for the caller. The rest is spread last, so a caller could also replace those
 * handlers.
 */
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
  // What subscribe returns becomes the effect's cleanup, so React calls it on unmount. The empty
  // list keeps it to one subscription per mount. A missing location, or one without a name, reads
  // "no location", and "nothing yet" means that no call has come.
  useEffect(() => UserLocation.subscribe(location => setName(location?.name ?? 'no location')), []);
  return <Text>{`Heard: ${name}`}</Text>;
}

function NotificationReminder() {
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <Opener label="Remind me of notifications" onPress={() => setIsShown(true)} />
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
