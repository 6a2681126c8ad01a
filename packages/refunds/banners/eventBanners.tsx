/*
 * Builds the banners about cancelled, rescheduled or unanswered events from fixed content. A
 * factory binds a title, text, icon and optional call to action, and returns a component that asks
 * its caller for just the props named in its type argument. At render time one common component
 * translates the content, fills the placeholders and hands the result to the shared banner.
 */
import { useT } from 'attendee-common';
import type { IconComponent } from 'pellucine';
import { EventActionRefund, SignalCalendar, SignalCancel } from './icons';
import { RefundRequestBanner } from './RefundRequestBanner';

interface Props {
  /** The payment method, in words. */
  payment: string;
  /** Already formatted. */
  date: string;
  onPressDetails: () => void;
}

/**
 * Content is kept as untranslated message keys, because the translator comes from a hook and
 * exists only while rendering.
 */
const REFUND_ON_ITS_WAY = 'Your refund should appear on {payment} by {date}';
const ENTITLED = 'You’re entitled to a full refund. Request a refund directly from the organizer.';
const CANCELED = { title: 'Event canceled', icon: SignalCancel };
const RESCHEDULED = { title: 'Event rescheduled', cta: 'Contact', icon: SignalCalendar };

// No screen shows these at present. `OrderTickets.tsx` of attendee-tickets places the banners of a ticket.

export const RefundRequestUnanswered = banner<'onPressDetails'>({
  title: 'Refund requested',
  text: 'The organizer didn’t provide the required refund. Use the Attendee Refund Request form to get a refund from Quorvia instead.',
  cta: 'Details',
  icon: EventActionRefund,
});
export const EventCancelledWithRefund = banner<keyof Props>({
  ...CANCELED,
  text: REFUND_ON_ITS_WAY,
  cta: 'Details',
});
/**
 * With no press handler among its props, this card is disabled and shows no call to action.
 */
export const EventCancelledWithRefundDetails = banner<'payment' | 'date'>({
  ...CANCELED,
  text: REFUND_ON_ITS_WAY,
});
export const EventCancelledWithNoRefund = banner<'onPressDetails'>({
  ...CANCELED,
  text: ENTITLED,
  cta: 'Details',
});
export const FreeEventCancelled = banner<'onPressDetails'>({ ...CANCELED, text: ENTITLED, cta: 'Browse' });
export const EventRescheduled = banner<'onPressDetails'>({ ...RESCHEDULED, text: ENTITLED });
export const EventPostponed = banner<'date' | 'onPressDetails'>({
  ...RESCHEDULED,
  text: 'The organizer must set a new date by {date}. Contact the organizer if you can’t make the new date.',
});

interface Content {
  title: string;
  text: string;
  cta?: string;
  icon: IconComponent;
}

/**
 * Needed must name each placeholder that the text uses. The renderer replaces a missing payment or
 * date with an empty string, so a forgotten 'date' would compile and leave a gap in the sentence.
 */
function banner<Needed extends keyof Props>(content: Content) {
  // The caller's props are spread last, but their type admits only payment, date and
  // onPressDetails, so they don't replace the fixed content.
  return (props: Pick<Props, Needed>) => <EventBanner {...content} {...props} />;
}

function EventBanner({
  title,
  text,
  cta,
  icon,
  payment = '',
  date = '',
  onPressDetails,
}: Content & Partial<Props>) {
  const t = useT();
  return (
    <RefundRequestBanner
      title={t(title)}
      text={t(text, { payment, date })}
      cta={cta && t(cta)}
      icon={icon}
      onPress={onPressDetails}
    />
  );
}
