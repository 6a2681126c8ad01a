import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AuthenticationProvider } from '../authentication/AuthenticationProvider';
import { MixedNavigationContainer } from '../navigation/MixedNavigationContainer';
import { pass } from './pass';

interface Options {
  /** The root's container, as `sendFocus` names it. */
  identifier?: string;
  /** The route params of the root's one screen. */
  params?: object;
}

const Stack = createNativeStackNavigator<{ Test: object | undefined }>();

/** The window and the safe area of the test phone: Jest measures nothing. */
export const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Renders the element inside a `TestRoot` and waits for the session and the first responses. */
export async function renderInRoot(element: ReactElement, options: Options = {}) {
  const result = render(element, {
    wrapper: ({ children }) => <TestRoot {...options}>{children}</TestRoot>,
  });
  await pass();
  return result;
}

/** What every root provides, with the children as its only screen. Also a `wrapper` for `renderHook`. */
export function TestRoot({ identifier = 'test', params, children }: Options & { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <MixedNavigationContainer identifier={identifier}>
        <AuthenticationProvider>
          <ThemeProvider>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Test" initialParams={params}>
                {() => children}
              </Stack.Screen>
            </Stack.Navigator>
          </ThemeProvider>
        </AuthenticationProvider>
      </MixedNavigationContainer>
    </SafeAreaProvider>
  );
}
