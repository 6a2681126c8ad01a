import { useT } from 'attendee-common';

export function useGenericErrorText() {
  const t = useT();
  return t('We are having some internal problems, please try again in a few minutes.');
}
