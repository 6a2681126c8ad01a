/*
 * Types the parameters of each guides screen, so that navigation calls and screen props are
 * checked against the same table.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type GuidesRoutes = {
  Guide: { guideId: string; initialView?: string; disableAnimation?: boolean };
  Profile: { profileId: string; disableAnimation?: boolean };
  /** The screen to load again. */
  Error: { guide?: GuidesRoutes['Guide']; profile?: GuidesRoutes['Profile'] };
};

/**
 * Gives a screen its `route` and `navigation` props by route name, as in
 * `GuidesScreenProps<'Error'>`.
 */
export type GuidesScreenProps<Route extends keyof GuidesRoutes> = NativeStackScreenProps<GuidesRoutes, Route>;
