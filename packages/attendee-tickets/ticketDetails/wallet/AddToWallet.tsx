/*
 * Shows a wallet button and passes the chosen ticket to the native bridge. A single ticket goes
 * there at once, while several open a sheet in which each selection is handed over separately.
 * Both ways end in `addToWallet`, which also does the tracking.
 */
import { useT } from 'attendee-common';
import { hostModules } from 'attendee-common/host';
import { Button, ButtonText } from 'pellucine';
import { useState } from 'react';
import { Platform } from 'react-native';
import type { ClientAttendee, ClientEvent } from '../../data/orders/ClientOrder';
import { AppleWalletIcon } from '../../images/AppleWalletIcon';
import { GoogleWalletIcon } from '../../images/GoogleWalletIcon';
import { TicketsActionSheet } from '../../orderActions/TicketsActionSheet';
import { ticketCode } from '../../orderActions/ticketCode';
import { trackEvent } from '../../telemetry/analytics';
import { logAction } from '../../telemetry/devTracker';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { LogActions } from '../../telemetry/LogActions';

interface Props {
  attendees: readonly ClientAttendee[];
  event: ClientEvent;
}

/** Hands a ticket to the phone's wallet, and asks which where there are several. */
export function AddToWallet({ attendees, event }: Props) {
  const t = useT();
  const [isChoosing, setIsChoosing] = useState(false);
  // Comes after the hooks, which have to run in every render. `useOrderCancellation` sets this
  // count to 0, so the button also goes away once an order is cancelled.
  if (event.numberOfBarcodes <= 0) return null;

  // Only the sheet's own `onClose` uses this. Selecting a ticket leaves the sheet open, so that
  // the user can add the next one.
  const closeChooser = () => setIsChoosing(false);
  return (
    <>
      <Button
        size="lg"
        variant="outline"
        onPress={() => (attendees.length === 1 ? addToWallet(event, attendees[0]) : setIsChoosing(true))}
      >
        {Platform.OS === 'ios' ? <AppleWalletIcon {...iconSize} /> : <GoogleWalletIcon {...iconSize} />}
        <ButtonText ml="$2">
          {Platform.OS === 'ios'
            ? t('Add to Apple Wallet', { _context: 'Text for add to Apple Wallet button' })
            : t('Add to Google Wallet', { _context: 'Text for add to Google Wallet button' })}
        </ButtonText>
      </Button>
      {attendees.length > 1 && (
        <TicketsActionSheet
          testID="wallet-ticket-chooser"
          isOpen={isChoosing}
          onClose={closeChooser}
          attendees={attendees}
          onSelectTicket={attendee => addToWallet(event, attendee)}
          actionText={t('Select ticket', { _context: 'Text for select ticket button' })}
        />
      )}
    </>
  );
}

/** As high as the text beside it, so that the button is as high as others. */
const iconSize = { width: 25, height: 24 };

/**
 * Accepts `undefined` because an array access may yield it; that case is logged and the bridge
 * isn't called.
 */
function addToWallet(event: ClientEvent, attendee: ClientAttendee | undefined) {
  if (!attendee) {
    logAction(LogActions.InvalidAttendee, { error: 'Attendee object is required for wallet' });
    return;
  }
  trackEvent({ action: HEAP_EVENTS.ADD_TO_WALLET_ATTEMPT });
  logAction(LogActions.AddToWallet);
  // The bridge is given a string in each place: a missing event id becomes '-1', any other missing
  // value an empty string. The arguments are positional, event, code, order, attendee, as in
  // '711001', '71', '711' for the last three.
  hostModules.AddToWalletBridge.addToWallet(
    event.id || '-1',
    ticketCode(attendee) ?? '',
    attendee.orderId || '',
    attendee.id || '',
  );
}
