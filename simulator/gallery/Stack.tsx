/*
 * Puts its children on a screen of a real native stack, inside a navigation container of its own,
 * so that they can be shown at a fixed height.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

interface Props {
  height: number;
  /** Whether another screen lies below. */
  isPushed?: boolean;
  children: ReactNode;
}

const Native = createNativeStackNavigator();
/**
 * Keeps the default colours except the background, which would cover what lies behind the stack.
 */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

/** The screen of a stack, as wide as a phone. */
export function Stack({ height, isPushed = false, children }: Props) {
  // The last route is in front. The container reads this state on mounting, so a later change of
  // `isPushed` needs a new `key`.
  const routes = isPushed ? [{ name: 'First' }, { name: 'Shown' }] : [{ name: 'Shown' }];
  return (
    <div className="stack" style={{ height }}>
      <NavigationContainer theme={theme} initialState={{ routes }} documentTitle={{ enabled: false }}>
        <Native.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Native.Screen name="First">{() => null}</Native.Screen>
          <Native.Screen name="Shown">{() => children}</Native.Screen>
        </Native.Navigator>
      </NavigationContainer>
    </div>
  );
}
