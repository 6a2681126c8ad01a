import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type GuidesRoutes = {
  Guide: { guideId: string; initialView?: string; disableAnimation?: boolean };
  Profile: { profileId: string; disableAnimation?: boolean };
  Error: { retry: () => void; back?: () => void };
};

export type GuidesScreenProps<Route extends keyof GuidesRoutes> = NativeStackScreenProps<GuidesRoutes, Route>;
