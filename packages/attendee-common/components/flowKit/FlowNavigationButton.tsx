import { Button, ButtonSpinner, ButtonText, SafeAreaView } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  text: string;
  enabled?: boolean;
  /** Shows a spinner. The button still takes presses: the caller guards against a second request. */
  loading?: boolean;
  onPressed: () => void;
  /** What the user has to know before pressing the button, above it. */
  notice?: ReactNode;
}

/** The footer with a screen's main button. */
export function FlowNavigationButton({ text, enabled = true, loading = false, onPressed, notice }: Props) {
  const { core } = useSemanticColors();
  return (
    <SafeAreaView edges={['bottom']} style={{ backgroundColor: core.background.base }}>
      <View style={[styles.footer, { borderTopColor: core.border.base }]}>
        {notice}
        <Button
          testID="continue"
          accessibilityLabel={text}
          aria-busy={loading}
          isDisabled={!enabled}
          onPress={() => onPressed()}
          bg={core.action.base}
          style={styles.button}
        >
          {loading ? (
            <ButtonSpinner color={core.action.content} />
          ) : (
            <ButtonText color={core.action.content}>{text}</ButtonText>
          )}
        </Button>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8, borderTopWidth: StyleSheet.hairlineWidth, paddingHorizontal: 16, paddingVertical: 8 },
  button: { minHeight: 58 },
});
