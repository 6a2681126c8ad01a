import type { QVLocation } from 'attendee-common';
import { host } from 'simulator/host';
import { homeCity } from 'simulator/services';

export const locationOf = ({ id, name, latitude, longitude }: typeof homeCity): QVLocation => ({
  place_id: id,
  name,
  coordinates: { latitude, longitude },
  location_type: 'google_place_selection',
});

export const newYork = locationOf(homeCity);

/** Expected failures and overdue experiments write to the console. */
export function silenceConsole() {
  for (const level of ['log', 'warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation(() => {});
}

/** What was sent to the tracker under this label. */
export const tracked = (method: 'logAction' | 'startTrace' | 'stopTrace' | 'abandonTrace', label: string) =>
  host
    .callsOf('DevTrackerBridge', method)
    .map(([info]) => info as { label: string; attributes?: object })
    .filter(info => info.label === label);
