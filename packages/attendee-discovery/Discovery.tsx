import { type FeatureRootProps, PlainRoot } from 'attendee-common';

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
