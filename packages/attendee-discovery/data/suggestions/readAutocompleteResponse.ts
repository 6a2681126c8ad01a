/*
 * Checks the untyped autocomplete response and turns it into four lists that are present in every
 * result. Each list has a reader for its items, and an item that its reader turns down is left out
 * instead of failing the whole response.
 */
import { asBoolean, asList, asRecord, asText, asTextOrDigits, required } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { readDestinationEvent } from '../../events/model/readDestinationEvent';
import { type CategoryEntity, readCategoryEntity } from '../categories/CategoryEntity';

export interface AutocompleteResponse {
  query: string[];
  event: AutocompleteEvent[];
  category: CategoryEntity[];
  organizer: OrganizerCompletion[];
}

export interface AutocompleteEvent
  extends Pick<
    DestinationEvent,
    | 'name'
    | 'start_date'
    | 'start_time'
    | 'timezone'
    | 'is_online_event'
    | 'primary_venue'
    | 'num_children'
    | 'tickets_by'
    | 'tickets_url'
  > {
  /**
   * Text even where the service sends a number: 5 becomes "5".
   */
  id: string;
  is_free?: boolean;
}

export interface OrganizerCompletion {
  organizer_id: string;
  organizer_name: string;
}

/** A list that is missing, or wasn't among the completion types asked for, is empty. */
export function readAutocompleteResponse(value: unknown, types: readonly string[]): AutocompleteResponse {
  // A value that is no record throws, so the caller can tell a failed response from one without
  // completions.
  const response = required(asRecord<AutocompleteResponse>(value), 'completions');
  // With only "query" asked for, the other three lists are empty whatever the response holds.
  const listOf = <Item>(type: keyof AutocompleteResponse, read: (item: unknown) => Item | undefined) =>
    (types.includes(type) && asList(response[type], read)) || [];
  return {
    query: listOf('query', asText),
    event: listOf('event', readEvent),
    category: listOf('category', readCategoryEntity),
    organizer: listOf('organizer', readOrganizer),
  };
}

function readEvent(value: unknown): AutocompleteEvent | undefined {
  const event = readDestinationEvent(value);
  const record = asRecord<AutocompleteEvent>(value);
  // The eid stands in when the completion has no usable id of its own.
  return (
    event && { ...event, id: asTextOrDigits(record?.id) || event.eid, is_free: asBoolean(record?.is_free) }
  );
}

function readOrganizer(value: unknown): OrganizerCompletion | undefined {
  const record = asRecord<OrganizerCompletion>(value);
  const organizer_id = asTextOrDigits(record?.organizer_id);
  const organizer_name = asText(record?.organizer_name);
  // A row needs the id to open the profile and the name as its title, so an organizer lacking
  // either is dropped.
  return organizer_id && organizer_name ? { organizer_id, organizer_name } : undefined;
}
