/*
 * Hosts the report flow as a stack of its own inside one screen of the discovery navigator. The ad
 * arrives in the params of the outer route and is handed to the form as initial params, so the
 * info page never deals with it. Without an event id the screen renders nothing and goes back.
 */
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { color, SWIPE_BACK_FROM_EDGE, useSession, useT } from 'attendee-common';
import { icons, PellucineIcon, ThemeProvider } from 'pellucine';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { ReportAdForm } from './ReportAdForm';
import { ReportAdInfo } from './ReportAdInfo';
import type { ReportAdRoutes } from './ReportAdRoutes';

/**
 * Created once for the module. A stack created during a render would be a new component type each
 * time, and its pages would lose their state.
 */
const Stack = createNativeStackNavigator<ReportAdRoutes>();

type Props = NativeStackScreenProps<DiscoveryRoutes, 'ReportAdScreen'>;

export function ReportAdScreen({ route, navigation }: Props) {
  const t = useT();
  // Used as the key of the navigator below: when the session changes, the pages mount anew and
  // nothing typed under the earlier one stays in the form.
  const session = useSession();
  // A path can open this route too, and names no ad.
  const hasAd = Boolean(route.params?.metadata?.event_id);
  // Navigation is a side effect, so it waits until the empty render is done. `canGoBack` covers
  // the case that this route is the first one and has nothing beneath it.
  useEffect(() => {
    if (!hasAd && navigation.canGoBack()) navigation.goBack();
  }, [hasAd, navigation]);

  if (!hasAd) return null;
  return (
    // Overlays of the root's provider would open behind the native modal.
    <ThemeProvider>
      <Stack.Navigator
        key={session}
        screenOptions={{
          title: t('Report this ad'),
          headerTitle: '',
          headerShadowVisible: false,
          headerStyle: styles.background,
          contentStyle: styles.background,
          headerTintColor: color.text.corefgBase,
          headerBackButtonDisplayMode: 'minimal',
          // This `navigation` belongs to the outer navigator, so the button closes the whole flow
          // from either page.
          headerRight: () => <CloseButton onPress={() => navigation.goBack()} />,
          ...SWIPE_BACK_FROM_EDGE,
        }}
      >
        <Stack.Screen
          name="ReportAdInfo"
          component={ReportAdInfo}
          options={{ headerBackVisible: false, headerLeft: () => null }}
        />
        <Stack.Screen
          name="ReportAdForm"
          component={ReportAdForm}
          initialParams={route.params}
          options={{ presentation: 'card' }}
        />
      </Stack.Navigator>
    </ThemeProvider>
  );
}

/**
 * The button measures 44 by 44, and the hit slop of 4 on each side makes the touch area 52 by 52.
 */
function CloseButton({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('Close report ad screen')}
      accessibilityHint={t('Returns to the previous screen')}
      hitSlop={4}
      onPress={onPress}
      style={styles.close}
    >
      <PellucineIcon as={icons.XIcon} size="lg" aria-hidden />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: color.background.bgBase },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
