import { type FeatureRootProps, PlainRoot } from 'attendee-common';

export function UserProfileApp(props: FeatureRootProps) {
  return <PlainRoot feature="Profile" routes={ROUTES} fullScreenPages={['notificationCenter']} {...props} />;
}

const ROUTES = ['userProfile', 'notificationCenter', 'version'];
