import { type FeatureRootProps, initI18n, PlainRoot } from 'attendee-common';

export function UserProfileApp(props: FeatureRootProps) {
  initI18n();
  return <PlainRoot feature="Profile" routes={ROUTES} fullScreenPages={['notificationCenter']} {...props} />;
}

const ROUTES = ['userProfile', 'notificationCenter', 'version'];
