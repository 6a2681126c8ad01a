import { type FeatureRootProps, PlainRoot } from 'attendee-common';

export function TicketsRoot(props: FeatureRootProps) {
  return (
    <PlainRoot
      feature="Tickets"
      routes={ROUTES}
      fullScreenPages={['TicketChanges', 'RefundRequest']}
      {...props}
    />
  );
}

const ROUTES = [
  'MyTickets',
  'TicketDetails',
  'RequestRefund',
  'OrderDetails',
  'RequestRefundDetails',
  'RefundRequestDetails',
  'EditTicketInformation',
  'TicketChanges',
  'RefundRequest',
];
