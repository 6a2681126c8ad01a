/** Some services know organizers by an internal id only. The public one is that times 1007. */
export const internalOrganizerId = (organizerId: string): number => Number.parseInt(organizerId, 10) / 1007;
