/*
 * Puts the onboarding's own steps and the social steps into one native stack, so that navigation
 * runs from one kind to the other without a second navigator. The own steps come from a table by
 * route name and share the header given here. The layout around each screen gets the key of its
 * route, which tells apart two visits to the same step.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackHeaderProps } from '@react-navigation/native-stack';
import { getSocialOnboardingScreens, OnboardingDisplayType } from 'attendee-social-graph';
import type { ComponentType } from 'react';
import { ConfirmLocation } from './confirmLocation/ConfirmLocation';
import { Header } from './header/Header';
import { Interests } from './interests/Interests';
import { Location } from './location/Location';
import { Notifications } from './notifications/Notifications';
import { type OnboardingStep, ROUTES } from './ROUTES';
import { StepLayout } from './stepFrame/StepLayout';
import { SuggestedOrganizers } from './suggestedOrganizers/SuggestedOrganizers';

/**
 * Created once for the module. Created during render, it would be a new component type each time,
 * and the screens would lose their state.
 */
const Stack = createNativeStackNavigator<ParamListBase>();

interface OnboardingStackProps {
  /**
   * Can name a social step as well as an own one.
   */
  initialRoute: string;
  /** The social steps then show the system's question without a press. */
  asksContactsDirectly: boolean;
}

/** Functions, so that a step's code is evaluated when the step is first shown. */
const STEPS: Record<OnboardingStep, () => ComponentType> = {
  [ROUTES.location]: () => Location,
  [ROUTES.confirmLocation]: () => ConfirmLocation,
  [ROUTES.notifications]: () => Notifications,
  [ROUTES.interests]: () => Interests,
  [ROUTES.suggestedOrganizers]: () => SuggestedOrganizers,
};

/**
 * The social screens come from a plain function call, because a navigator accepts only screens,
 * groups and fragments as its children.
 */
export function OnboardingStack({ initialRoute, asksContactsDirectly }: OnboardingStackProps) {
  return (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenOptions={{ header: renderHeader }}
      screenLayout={({ route, children }) => <StepLayout stepKey={route.key}>{children}</StepLayout>}
    >
      {Object.entries(STEPS).map(([name, getComponent]) => (
        <Stack.Screen key={name} name={name} getComponent={getComponent} />
      ))}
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
  <Header route={{ key: route.key, name: route.name as OnboardingStep }} navigation={navigation} />
);
