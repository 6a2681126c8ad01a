import { View, type ViewProps } from 'react-native';
import { useT } from '../../translations/useT';

/** Around what stands in for loading content. A screen reader says "Loading", once for all that is in it. */
export function LoadingArea(props: ViewProps) {
  const t = useT();
  return <View accessible accessibilityRole="progressbar" accessibilityLabel={t('Loading')} {...props} />;
}
