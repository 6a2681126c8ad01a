/** What a destination event holds only when a request asks for it. */
export const expandDestinationEvent = [
  'event_sales_status',
  'image_large',
  'primary_organizer',
  'primary_venue',
  'ticket_availability',
] as const;

export const expandDestinationSearchAutocomplete = ['quorvia_event', 'primary_venue'] as const;
