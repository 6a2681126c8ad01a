import { storage, useCommonDataStore, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { Button, SafeAreaView, Text } from 'react-native';

/** A root of the simulator's own: what the app's shared services hold, whatever the features show of it. */
export function Probe() {
  const t = useT();
  const { get, set } = useCommonDataStore();
  const [stored, setStored] = useState<string | null>(null);

  useEffect(() => {
    storage.get('probe').then(setStored);
  }, []);

  async function keepSomethingPrivate() {
    set('probe', 'private');
    await storage.set('probe', 'private', undefined, true);
    setStored(await storage.get('probe'));
  }

  return (
    <SafeAreaView>
      <Text>{t('Looking for your tickets?')}</Text>
      <Text>{`Shared record: ${get('probe') ?? 'none'}`}</Text>
      <Text>{`Stored entry: ${stored ?? 'none'}`}</Text>
      <Button title="Keep something private" onPress={keepSomethingPrivate} />
    </SafeAreaView>
  );
}
