/** Not built yet: holds the description's place. */
export function useFetchOrganizerDescription(_organizer: { organizerId: string }) {
  const description: string | undefined = undefined;
  return { description };
}
