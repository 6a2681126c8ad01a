import { Button, ButtonText, Text } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../translations/useT';
import { useFailureAnnouncement, useFailureTitle } from '../errorScreen/useFailureTitle';

interface Props {
  /** Only its presence matters; it is never shown. */
  error: unknown;
  /** Left out where trying again cannot help: there is no button then. */
  onRetry?: () => void;
}

export function FlowErrorScreen({ error, onRetry }: Props) {
  const hasFailed = error !== undefined && error !== null && error !== false;
  return hasFailed ? <Failure onRetry={onRetry} /> : null;
}

function Failure({ onRetry }: Pick<Props, 'onRetry'>) {
  const t = useT();
  const { core } = useSemanticColors();
  const oops = t('Oops! Something didn’t go as planned. But don’t worry, we got this! 🚀');
  const loadFailure = useFailureTitle(oops);
  // Where a retry would not help, the connection is not to blame.
  const message = onRetry ? loadFailure : oops;
  useFailureAnnouncement(message);
  return (
    <View style={[styles.fill, { backgroundColor: core.background.base }]}>
      <Text
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        style={[styles.message, { color: core.foreground.base }]}
      >
        {message}
      </Text>
      {onRetry && (
        <Button testID="retry" bg={core.action.base} onPress={() => onRetry()}>
          <ButtonText color={core.action.content}>{t('Retry')}</ButtonText>
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 16 },
  message: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
