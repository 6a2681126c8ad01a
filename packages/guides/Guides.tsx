import { type FeatureRootProps, PlainRoot } from 'attendee-common';

interface Props extends FeatureRootProps {
  guideId?: string;
  initialView?: string;
}

export function Guides({ guideId, initialView, initialRoute, identifier }: Props) {
  const view = initialView ? `?initialView=${encodeURIComponent(initialView)}` : '';
  return (
    <PlainRoot
      feature="Guides"
      routes={ROUTES}
      fullScreenPages={ROUTES}
      linking={LINKING}
      initialRoute={guideId ? `guide/${encodeURIComponent(guideId)}${view}` : initialRoute}
      identifier={identifier}
    />
  );
}

const ROUTES = ['Guide', 'Profile', 'Error'];

const LINKING = {
  prefixes: [],
  config: { screens: { Guide: 'guide/:guideId', Profile: 'guide/profile/:profileId' } },
};
