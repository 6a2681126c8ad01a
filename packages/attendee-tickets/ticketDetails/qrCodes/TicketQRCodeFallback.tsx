/*
 * Shows a fixed message with a ticket icon between its two texts. It takes no props and checks
 * nothing about the ticket, so the choice between this and a code lies with whoever renders it.
 */
import { useT } from 'attendee-common';
import { Icon, icons, Text, VStack } from 'pellucine';

/** In place of a code, where the organizer lets people in without one. */
export function TicketQRCodeFallback() {
  const t = useT();
  return (
    <VStack space="md" alignItems="center" px="$4">
      <Text size="lg" fontFamily="$medium" textAlign="center">
        {t('Your ticket is confirmed', { _context: 'Text for your ticket is confirmed' })}
      </Text>
      <Icon as={icons.custom.EventTicket} size={64} />
      <Text textAlign="center">
        {t("The organizer isn't offering electronic tickets right now.", {
          _context: 'QR code unavailability message for ticket types without QR access',
        })}
      </Text>
    </VStack>
  );
}
