import {
  AuthenticationProvider,
  type FeatureRootProps,
  MixedNavigationContainer,
  useAuthenticationState,
} from 'attendee-common';
import { SafeAreaView, Text } from 'react-native';

/** A root of the simulator's own: whom the app's screens take for signed in. */
export function SessionProbe({ identifier }: FeatureRootProps) {
  return (
    <MixedNavigationContainer identifier={identifier}>
      <AuthenticationProvider>
        <SafeAreaView>
          <Session />
        </SafeAreaView>
      </AuthenticationProvider>
    </MixedNavigationContainer>
  );
}

function Session() {
  const { authState, authLoading } = useAuthenticationState();
  return <Text>{authLoading ? 'Loading' : `Signed in: ${authState?.authToken || 'nobody'}`}</Text>;
}
