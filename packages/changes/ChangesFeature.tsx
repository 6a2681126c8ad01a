import { type FeatureRootProps, PlainRoot } from 'attendee-common';

export function ChangesFeature(props: FeatureRootProps) {
  return <PlainRoot feature="Changes" routes={ROUTES} fullScreenPages={ROUTES} {...props} />;
}

const ROUTES = ['ChangeProcess', 'ItemSelection', 'NewEventSelection', 'NewItemSelection', 'ReviewChanges'];
