import { type FeatureRootProps, PlainRoot } from 'attendee-common';

export function OrganizerProfile(props: FeatureRootProps) {
  return <PlainRoot feature="OrganizerProfile" routes={ROUTES} fullScreenPages={ROUTES} {...props} />;
}

const ROUTES = ['organizerProfile'];
