import { type FeatureRootProps, initI18n, PlainRoot } from 'attendee-common';

initI18n();

export function Onboarding(props: FeatureRootProps) {
  return <PlainRoot feature="OnBoarding" routes={ROUTES} fullScreenPages={ROUTES} {...props} />;
}

const ROUTES = ['Location', 'ConfirmLocation', 'Notifications', 'Interests', 'SuggestedOrganizers'];
