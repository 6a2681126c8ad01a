import { type FeatureRootProps, PlainRoot } from 'attendee-common';

export function Onboarding(props: FeatureRootProps) {
  return <PlainRoot feature="OnBoarding" routes={ROUTES} fullScreenPages={ROUTES} {...props} />;
}

const ROUTES = ['Location', 'ConfirmLocation', 'Notifications', 'Interests', 'SuggestedOrganizers'];
