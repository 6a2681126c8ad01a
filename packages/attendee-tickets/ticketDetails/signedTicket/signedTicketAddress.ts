import { pathSegment, withQuery } from 'attendee-common';
import { Platform } from 'react-native';
import { getQuorviaBaseUrl } from '../../data/environment/environments';

interface SignedLink {
  environment: string;
  orderId: string;
  /** From the link. It opens the tickets to whoever has it. */
  sig: string | undefined;
}

/** The web page that shows the tickets without a sign-in. Nothing for a link that has no such page. */
export function signedTicketAddress({ environment, orderId, sig }: SignedLink): string | undefined {
  if (!sig) return undefined;
  try {
    return withQuery(`${getQuorviaBaseUrl(environment)}/mytickets/${pathSegment(orderId)}/`, {
      sig,
      platform: Platform.OS === 'ios' ? 'mobile_ios' : 'mobile_android',
      __view: 'embedded',
    });
  } catch {
    // Anybody can write a link, also one whose order id fits in no path.
    return undefined;
  }
}
