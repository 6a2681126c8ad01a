/*
 * Hands an event's start to `EventDateTimeHeader` and puts the number of barcodes at its right.
 * The number is left out at zero, and also when the start can't be read, since the header then
 * draws nothing. `hideStartDate` hides the time as well.
 */
import { HStack, icons, PellucineIcon, Text } from 'pellucine';
import type { ClientEvent } from '../data/orders/ClientOrder';
import { EventDateTimeHeader } from './EventDateTimeHeader';

/** When the event is, and how many tickets with a code there are for it. */
export function OrderDateHeader({ event }: { event: ClientEvent }) {
  const { start, isOnlineEvent, hideStartDate, numberOfBarcodes } = event;
  return (
    <EventDateTimeHeader
      date={start}
      isOnlineEvent={isOnlineEvent}
      showTime={!hideStartDate}
      hideStartDate={hideStartDate}
      rightIcon={
        numberOfBarcodes > 0 && (
          <HStack space="xs" alignItems="center">
            <Text fontFamily="$medium">{numberOfBarcodes}</Text>
            <PellucineIcon as={icons.custom.SymbolQrCode} color="$bgLightInverseBase" />
          </HStack>
        )
      }
    />
  );
}
