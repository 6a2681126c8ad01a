import { Spinner } from 'pellucine';
import type { ComponentProps } from 'react';
import { useT } from '../../translations/useT';

/** The spinner in the place of loading content. Inside of a button, which says itself that it is busy, use the kit's. */
export function LoadingSpinner(props: ComponentProps<typeof Spinner>) {
  const t = useT();
  return <Spinner accessible accessibilityLabel={t('Loading')} {...props} />;
}
