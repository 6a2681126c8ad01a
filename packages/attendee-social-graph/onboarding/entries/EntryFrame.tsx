/*
 * Wraps an entry's screens in the theme, an independent navigation container and the provider for
 * the skip confirmation.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { MixedNavigationContainer } from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import type { ReactNode } from 'react';
import { Routes } from '../../Routes';
import { ConfirmSkipProvider } from '../header/ConfirmSkipProvider';
import { ParentNavigationContext } from '../stack/ParentNavigationContext';

/** Gives a screen of the root a navigation tree of its own, in the root's native container. */
export function EntryFrame({ children }: { children: ReactNode }) {
  // Read outside the inner container, so this is the root's navigation. Inside, useNavigation
  // would return the inner one; the context lets the steps still reach the root.
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <ThemeProvider>
      <ParentNavigationContext value={navigation}>
        <MixedNavigationContainer independent fullScreenPages={Object.values(Routes)}>
          <ConfirmSkipProvider>{children}</ConfirmSkipProvider>
        </MixedNavigationContainer>
      </ParentNavigationContext>
    </ThemeProvider>
  );
}
