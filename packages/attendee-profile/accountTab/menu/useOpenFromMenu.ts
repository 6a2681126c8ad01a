import { useMixedLinkTo } from 'attendee-common';
import { trackEvent } from '../../telemetry/telemetry';

/** Returns a function that reports the press of a row and opens its page. */
export function useOpenFromMenu() {
  const linkTo = useMixedLinkTo();
  return (event: string, path: string) => {
    trackEvent({ action: event });
    linkTo(`/${path}`);
  };
}
