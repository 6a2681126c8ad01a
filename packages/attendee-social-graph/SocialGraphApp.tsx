import { type FeatureRootProps, PlainRoot } from 'attendee-common';

export function SocialGraphApp({ initialRoute = 'friends', identifier }: FeatureRootProps) {
  return (
    <PlainRoot
      feature="SocialGraph"
      routes={ROUTES}
      fullScreenPages={ROUTES}
      linking={LINKING}
      initialRoute={initialRoute}
      identifier={identifier}
    />
  );
}

const SCREENS = {
  featureIntroduction: 'introduction',
  socialFriendManagement: 'friends',
  onboarding: 'onboarding',
  socialGraphRegistration: 'registration',
  loadFriendsSuggestions: 'loadSuggestions',
};

const ROUTES = Object.keys(SCREENS);

const LINKING = { prefixes: [], config: { screens: SCREENS } };
