import { Button, ButtonText, Text } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';

/** Covers a web view whose page could not be loaded: the phone's own page would show the address. */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  const t = useT();
  return (
    <View style={styles.page}>
      <Text size="lg" fontFamily="$medium" textAlign="center">
        {t('Something went wrong')}
      </Text>
      <Button onPress={() => onRetry()}>
        <ButtonText>{t('Try again')}</ButtonText>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: color.background.bgBase,
  },
});
