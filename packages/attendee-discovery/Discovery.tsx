import { type FeatureRootProps, initI18n, PlainRoot } from 'attendee-common';

initI18n();

export function Discovery(props: FeatureRootProps) {
  return (
    <PlainRoot
      feature="Discovery"
      routes={ROUTES}
      fullScreenPages={['FilterModalNavigator', 'LocationScreen']}
      {...props}
    />
  );
}

const ROUTES = ['HomeScreen', 'FilterModalNavigator', 'ErrorScreen', 'LocationScreen'];
