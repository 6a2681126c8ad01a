import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import { FlowErrorScreen } from './FlowErrorScreen';
import { FlowNavigationBar } from './FlowNavigationBar';
import { FlowSafeAreaView } from './FlowSafeAreaView';

const Stack = createNativeStackNavigator();

/** For a root whose link can't be read. It is a stack, because a container without one never reports to the host. */
export function FlowBadLink({ routeName }: { routeName: string }) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={routeName} component={BadLinkScreen} />
    </Stack.Navigator>
  );
}

/** A retry would not help, so back closes the root. */
function BadLinkScreen() {
  const close = useCloseScreen();
  return (
    <FlowSafeAreaView>
      <FlowNavigationBar navigateTo={close} />
      <FlowErrorScreen error />
    </FlowSafeAreaView>
  );
}
