import { PressShieldContext } from 'pellucine';
import { use } from 'react';

/**
 * For what moves the content around it, as an alert does that closes. Call the returned function then, and what has come
 * under the finger doesn't get the next of several fast taps.
 */
export function useContentMoved() {
  const shield = use(PressShieldContext);
  return () => shield?.current?.contentChanged('moved');
}
