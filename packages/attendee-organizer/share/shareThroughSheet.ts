import { shareSheet } from 'attendee-common';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

/** Offers the link in the share sheet of iOS, and reports the outcome. Rejects when the sheet fails. */
export async function shareThroughSheet(
  url: string,
  subject: 'ORGANIZER' | 'COLLECTION',
  track: (action: string) => void,
): Promise<void> {
  track(HEAP_EVENTS[`SHARE_${subject}_ATTEMPT`]);
  track(HEAP_EVENTS[`SHARE_${subject}_BUTTON_CLICK`]);
  try {
    const { shared } = await shareSheet.open({ url });
    if (shared) {
      track(HEAP_EVENTS[`SHARE_${subject}_SUCCESS`]);
      track(HEAP_EVENTS[`SHARE_${subject}_METHOD_BUTTON_CLICK`]);
    } else {
      track(HEAP_EVENTS[`SHARE_${subject}_DISMISSED`]);
    }
  } catch (error) {
    track(HEAP_EVENTS[`SHARE_${subject}_FAILURE`]);
    throw error;
  }
}
