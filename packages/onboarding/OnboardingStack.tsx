import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackHeaderProps } from '@react-navigation/native-stack';
import { getSocialOnboardingScreens, OnboardingDisplayType } from 'attendee-social-graph';
import { ConfirmLocation } from './confirmLocation/ConfirmLocation';
import { Header } from './header/Header';
import { Interests } from './interests/Interests';
import { Location } from './location/Location';
import { Notifications } from './notifications/Notifications';
import { type OnboardingStep, ROUTES } from './ROUTES';
import { SuggestedOrganizers } from './suggestedOrganizers/SuggestedOrganizers';

const Stack = createNativeStackNavigator<ParamListBase>();

interface OnboardingStackProps {
  initialRoute: string;
  /** The social steps then show the system's question without a press. */
  asksContactsDirectly: boolean;
}

/** `getComponent` instead of `component`: a screen's code is evaluated when the screen is first shown. */
export function OnboardingStack({ initialRoute, asksContactsDirectly }: OnboardingStackProps) {
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={{ header: renderHeader }}>
      <Stack.Screen name={ROUTES.location} getComponent={() => Location} />
      <Stack.Screen name={ROUTES.confirmLocation} getComponent={() => ConfirmLocation} />
      <Stack.Screen name={ROUTES.notifications} getComponent={() => Notifications} />
      <Stack.Screen name={ROUTES.interests} getComponent={() => Interests} />
      <Stack.Screen name={ROUTES.suggestedOrganizers} getComponent={() => SuggestedOrganizers} />
      {getSocialOnboardingScreens(
        Stack,
        OnboardingDisplayType.ONBOARDING,
        asksContactsDirectly ? 'true' : undefined,
      )}
    </Stack.Navigator>
  );
}

/** The social steps replace it with one of their own. */
const renderHeader = ({ route, navigation }: NativeStackHeaderProps) => (
  <Header route={{ name: route.name as OnboardingStep }} navigation={navigation} />
);
