import {
  type FeatureRootProps,
  FlowBadLink,
  type Linking,
  MixedNavigationContainer,
  onUserLeft,
  useCloseScreen,
} from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import { LinkedRefund } from './link/LinkedRefund';
import { toIntegrableRefundProps } from './link/toIntegrableRefundProps';

export function RefundRequestFeature({ initialRoute, identifier }: FeatureRootProps) {
  const props = readLink(initialRoute);
  return (
    <MixedNavigationContainer initialRoute={initialRoute} identifier={identifier} linking={NO_INNER_SCREENS}>
      <ClosesWithAccount />
      {props ? <LinkedRefund {...props} /> : <FlowBadLink routeName="BadLink" />}
    </MixedNavigationContainer>
  );
}

/** The flow holds the name and the e-mail address of whoever paid. */
function ClosesWithAccount() {
  const close = useEffectEvent(useCloseScreen());
  useEffect(() => onUserLeft(() => close()), []);
  return null;
}

function readLink(link: string | undefined) {
  try {
    return toIntegrableRefundProps(link);
  } catch {
    return undefined;
  }
}

/** The later screens need what the earlier ones collect, so no path may lead straight to them. */
const NO_INNER_SCREENS: Linking = { prefixes: [], getStateFromPath: () => undefined };
