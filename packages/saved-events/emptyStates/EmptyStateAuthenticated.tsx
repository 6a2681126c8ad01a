/*
 * Fills the Saved screen when its feed is empty, with a button to /home.
 */
import { useMixedLinkTo, useT } from 'attendee-common';
import { SaveYourFaves } from './SaveYourFaves';

export function EmptyStateAuthenticated() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  return <SaveYourFaves buttonLabel={t('Find some fun!')} onPress={() => linkTo('/home')} />;
}
