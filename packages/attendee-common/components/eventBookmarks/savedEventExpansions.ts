/** What the platform adds to each saved event, for its card. */
export const savedEventExpansions = {
  'expand.destination_event':
    'quorvia_event,event_sales_status,image_large,primary_organizer,primary_venue,ticket_availability',
  expand: 'urgency_signals',
};
