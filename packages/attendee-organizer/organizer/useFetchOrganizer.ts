import type { OrganizerInfo } from './OrganizerInfo';

/** Completes the record that the host has given. */
export function useFetchOrganizer({ preloadedOrganizerInfo }: { preloadedOrganizerInfo: OrganizerInfo }) {
  const errorLoadingOrganizer: Error | null = null;
  return {
    organizer: preloadedOrganizerInfo,
    isLoadingOrganizer: false,
    errorLoadingOrganizer,
    reloadOrganizer() {},
  };
}
