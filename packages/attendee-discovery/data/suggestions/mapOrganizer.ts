import type { OrganizerCompletion } from './readAutocompleteResponse';

export interface AutocompleteOrganizer {
  organizer_id: string;
  title: string;
  /** The service sends no picture, so the row shows the organizer icon. */
  imageUrl: null;
}

export const mapOrganizer = ({
  organizer_id,
  organizer_name,
}: OrganizerCompletion): AutocompleteOrganizer => ({
  organizer_id,
  title: organizer_name,
  imageUrl: null,
});
