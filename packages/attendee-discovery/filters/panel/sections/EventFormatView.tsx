/*
 * Shows a toggle for the online-only filter. The component keeps no state: the current value goes
 * in as the toggle's starting value, and a change goes straight to the caller's handler.
 */
import { useT } from 'attendee-common';
import { ToggleView } from '../../controls/ToggleView';

interface Props {
  showOnlineEventsOnly: boolean;
  toggleShowOnlineEventsOnly: (isOn: boolean) => void;
}

export function EventFormatView({ showOnlineEventsOnly, toggleShowOnlineEventsOnly }: Props) {
  const t = useT();
  return (
    <ToggleView
      title={t('Event type', { _context: 'Event type filter title' })}
      description={t('Show online events', { _context: 'Event type filter description' })}
      testIdBase="event-type"
      initialValue={showOnlineEventsOnly}
      onToggle={toggleShowOnlineEventsOnly}
    />
  );
}
