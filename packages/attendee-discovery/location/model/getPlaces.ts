/** The `places` field of a search. */
export const getPlaces = (placeId: string | null | undefined): string[] => (placeId ? [placeId] : []);
