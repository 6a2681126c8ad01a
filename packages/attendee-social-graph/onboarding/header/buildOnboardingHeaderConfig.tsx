/*
 * Turns a step's header settings into the screen options of the native stack.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { SWIPE_BACK_FROM_EDGE } from 'attendee-common';
import { Header, type HeaderOptions } from './Header';

export interface StepScreenOptions extends NativeStackNavigationOptions {
  /** A running step sets this to replace its header's `showSkip`. */
  overrideShowSkip?: boolean;
}

/**
 * `showSkip` is taken out of the rest so that it can be merged with the override below.
 */
export function buildOnboardingHeaderConfig({
  presentation,
  showSkip,
  ...header
}: HeaderOptions & Pick<NativeStackNavigationOptions, 'presentation'>) {
  return (): NativeStackNavigationOptions => ({
    presentation,
    headerShown: true,
    ...SWIPE_BACK_FROM_EDGE,
    // The options are read on each rendering, so a step that sets `overrideShowSkip` while running
    // changes its header. `??` lets an explicit false hide the button, and undefined falls back to
    // `showSkip`.
    header: ({ route, options }) => (
      <Header
        {...header}
        route={route}
        showSkip={(options as StepScreenOptions).overrideShowSkip ?? showSkip}
      />
    ),
  });
}
