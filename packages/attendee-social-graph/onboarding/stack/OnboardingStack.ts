/*
 * Creates a native stack navigator whose route names and params aren't type-checked.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

export const OnboardingStack = createNativeStackNavigator<ParamListBase>();
