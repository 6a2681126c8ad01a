import { SafeAreaView, ThemeProvider } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The themed frame of a screen in a step-by-step flow. The bottom inset is left to the footer. */
export function FlowSafeAreaView({ children, style }: Props) {
  const { core } = useSemanticColors();
  return (
    <ThemeProvider>
      <SafeAreaView
        edges={['top', 'left', 'right']}
        style={[{ flex: 1, backgroundColor: core.background.base }, style]}
      >
        {children}
      </SafeAreaView>
    </ThemeProvider>
  );
}
