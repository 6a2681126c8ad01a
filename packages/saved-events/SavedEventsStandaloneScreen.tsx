import { type FeatureRootProps, PlainRoot } from 'attendee-common';

export function SavedEventsStandaloneScreen(props: FeatureRootProps) {
  return <PlainRoot feature="SavedEvents" routes={['SavedEvents']} linking={LINKING} {...props} />;
}

const LINKING = { prefixes: [], config: { screens: { SavedEvents: 'saved' } } };
