import { type FeatureRootProps, PlainRoot } from 'attendee-common';

export function RefundRequestFeature(props: FeatureRootProps) {
  return <PlainRoot feature="Refunds" routes={ROUTES} {...props} />;
}

const ROUTES = ['ItemSelection', 'ReasonSelection', 'ReviewRefund'];
