import { createContext, type ReactNode, use, useState } from 'react';
import type { FetchSuggestedOrganizersResponse } from '../data/fetchSuggestedOrganizers';
import { useHeldLocation } from './useHeldLocation';
import { useInterestCatalogue } from './useInterestCatalogue';
import { useInterestSelection } from './useInterestSelection';

type OnboardingState = ReturnType<typeof useOnboardingState>;

const OnboardingContext = createContext<OnboardingState | undefined>(undefined);

/** What the steps share, for as long as the root is mounted. */
export function OnboardingProvider({ children }: { children: ReactNode }) {
  return <OnboardingContext value={useOnboardingState()}>{children}</OnboardingContext>;
}

function useOnboardingState() {
  const location = useHeldLocation();
  const interests = { ...useInterestCatalogue(), ...useInterestSelection() };
  const [suggestedOrganizers, setSuggestedOrganizers] =
    useState<FetchSuggestedOrganizersResponse>(NO_SUGGESTIONS);
  const [skippedStep, setSkippedStep] = useState<string>();
  return {
    location,
    interests,
    suggestions: { suggestedOrganizers, setSuggestedOrganizers },
    skipped: { skippedStep, setSkippedStep },
  };
}

const NO_SUGGESTIONS: FetchSuggestedOrganizersResponse = new Map();

/** The place for which the user makes plans. Setting it stores nothing. */
export const useLocation = () => useOnboardingContext('useLocation').location;

export const useInterests = () => useOnboardingContext('useInterests').interests;

export const useSuggestedOrganizers = () => useOnboardingContext('useSuggestedOrganizers').suggestions;

/** The key of the step that the user has skipped while it is being looked up what follows. */
export const useSkippedStep = () => useOnboardingContext('useSkippedStep').skipped;

function useOnboardingContext(accessor: string): OnboardingState {
  const state = use(OnboardingContext);
  if (!state) throw new Error(`${accessor} must be used within a OnboardingProvider`);
  return state;
}
