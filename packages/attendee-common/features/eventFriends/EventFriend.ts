import { asRecord, asText } from '../../outsideData/readers';

/** Somebody whom the user follows and who attends an event. */
export interface EventFriend {
  name: string;
  profilePhotoUrl?: string;
}

/** Without a name there is nobody to show; a list with such an entry is still good for the others. */
export function readFriend(value: unknown): EventFriend | undefined {
  const person = asRecord<EventFriend>(value);
  const name = asText(person?.name);
  return name === undefined ? undefined : { name, profilePhotoUrl: asText(person?.profilePhotoUrl) };
}
