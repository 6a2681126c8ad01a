import { pause, shareSheet, useT, viewCapture } from 'attendee-common';
import { useRef, useState } from 'react';
import { Platform, type ViewInstance } from 'react-native';
import type { ClientAttendee, ClientOrder } from '../../data/orders/ClientOrder';
import { attendeesNotRefunded } from '../../orderActions/attendeesNotRefunded';
import { ticketCode } from '../../orderActions/ticketCode';
import { trackEvent } from '../../telemetry/analytics';
import { logAction } from '../../telemetry/devTracker';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { buildTicketImageShareOptions, getTicketShareCaptureResultType } from './ticketPicture';
import { ticketShareText } from './ticketShareText';

type Kind = 'share' | 'download';

const PLACEMENT = { share: 'Share button', download: 'Download ticket' };

/** Time for the card that is captured to show the chosen ticket. */
const DRAWING_MS = 300;

/** Hands one ticket of an order to the share sheet, which can also keep it. */
export function useTicketSharing(order: ClientOrder) {
  const t = useT();
  const picture = useRef<ViewInstance>(null);
  const isCapturing = useRef(false);
  const [kind, setKind] = useState<Kind>('share');
  const [isChoosing, setIsChoosing] = useState(false);
  const [sharedId, setSharedId] = useState<string>();
  const attendees = attendeesNotRefunded(order.attendees);

  /** One at a time: a ticket chosen meanwhile would slip into the picture of another. */
  async function sharePicture() {
    const format = getTicketShareCaptureResultType(Platform.OS, Platform.Version);
    isCapturing.current = true;
    const captured = await pause(DRAWING_MS)
      .then(() => viewCapture.capture(picture, format))
      .finally(() => {
        isCapturing.current = false;
      });
    const image = captured.trim();
    if (image) await shareSheet.open(buildTicketImageShareOptions(image, format, order.event.title));
  }

  async function shareTicket(attendee: ClientAttendee) {
    setIsChoosing(false);
    if (isCapturing.current) return;
    setSharedId(attendee.id);
    const isTextOnly = order.event.isOnlineEvent || !ticketCode(attendee);
    try {
      if (isTextOnly) {
        await shareSheet.open(ticketShareText(order.event, t));
      } else {
        await sharePicture();
      }
    } catch (error) {
      console.error('Capture or sharing failed', error);
    }
  }

  function start(started: Kind) {
    setKind(started);
    trackEvent({ action: HEAP_EVENTS.SHARE_TICKETS, params: { Placement: PLACEMENT[started] } });
    logAction(started);
    const [first, ...others] = attendees;
    // The chooser lists tickets with a code. Where none has one, the invitation is the same for all.
    const hasChoice = others.length > 0 && attendees.some(ticketCode);
    if (first && !hasChoice) shareTicket(first);
    else setIsChoosing(true);
  }

  return {
    /** The view that shows the ticket to share. */
    picture,
    /** Which ticket that is, once one was chosen. A refresh may move it while it is captured. */
    shareIndex: sharedId === undefined ? undefined : attendees.findIndex(({ id }) => id === sharedId),
    start,
    /** Props of the `TicketsActionSheet`. */
    chooser: {
      isOpen: isChoosing,
      onClose: () => setIsChoosing(false),
      attendees,
      onSelectTicket: shareTicket,
      actionText: kind === 'share' ? t('Share a ticket') : t('Download a ticket'),
    },
  };
}
