/** Somebody whom the user follows and who attends an event. */
export interface EventFriend {
  name: string;
  profilePhotoUrl?: string;
}

/** Without a name there is nobody to show; a list with such an entry is still good for the others. */
export const hasName = <Person extends { name: string }>(
  person: Person | null | undefined,
): person is Person => typeof person?.name === 'string';
