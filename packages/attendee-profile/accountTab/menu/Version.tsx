/*
 * Shows one row with a heading and the readable version just as deviceInfo returns it, inside a
 * scroll view.
 */
import { deviceInfo } from 'attendee-common';
import { Heading, HStack, ScrollView, Text } from 'pellucine';

export function Version() {
  return (
    <ScrollView showsVerticalScrollIndicator={false} bg="$bgLightBase">
      <HStack p="$4" justifyContent="space-between" alignItems="center">
        <Heading size="md">Version</Heading>
        <Text>{deviceInfo.readableVersion()}</Text>
      </HStack>
    </ScrollView>
  );
}
