import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { createContext } from 'react';

/** The stack that holds an entry navigator. Undefined in the app's first-run onboarding. */
export const ParentNavigationContext = createContext<NavigationProp<ParamListBase> | undefined>(undefined);
