/*
 * Checks which status the screen gets for combinations of events, followed guides and bookmarks.
 * The cases are built from a few states that differ in one or two fields, so a row shows which
 * field decides. Several rows differ only in their bookmarks, since the same events can mean Error
 * with a bookmark and Empty without.
 */
import { Status } from 'attendee-common';
import { getScreenStatus, type ScreenStatus } from './getScreenStatus';
import { NOTHING_LOADED, type SavedEvents } from './SavedEventsLoader';

const none: SavedEvents = { ...NOTHING_LOADED, status: Status.Ready };
/**
 * The day has no events in it: `getScreenStatus` only asks whether there is a group.
 */
const some: SavedEvents = { ...none, groups: { 'Friday, May 3': [] } };
const failed: SavedEvents = { ...none, status: Status.Error, isIncomplete: true };
/**
 * Still Ready, as after a failed load that followed a successful one. With a bookmark this gives
 * Error, without one Empty.
 */
const incomplete: SavedEvents = { ...none, isIncomplete: true };
const andLoading = (events: SavedEvents) => ({ ...events, isLoading: true });

const guides = (status: Status, ...guideIds: string[]) => ({ guideIds, status, isLoading: false });
const noGuides = guides(Status.Ready);
const oneGuide = guides(Status.Ready, 'guide');
/**
 * The wait is over, but the guides have not come. Unlike `awaitedGuides`, this does not hold back
 * events that are there.
 */
const lateGuides = guides(Status.Initial);
const failedGuides = guides(Status.Error);
const awaitedGuides = { ...lateGuides, isLoading: true };

const noHearts: string[] = [];
const oneHeart = ['event'];

// A row holds its name, the events, the guides, the bookmarks and the expected status. The fourth
// argument of `getScreenStatus` keeps its default, so no row covers bookmarks that have failed.
it.each<[string, SavedEvents, typeof noGuides, string[], ScreenStatus]>([
  ['a start', NOTHING_LOADED, awaitedGuides, noHearts, 'LoadingGuides'],
  ['events that are there before the guides', some, awaitedGuides, oneHeart, 'LoadingGuides'],
  ['guides that are there before the events', NOTHING_LOADED, oneGuide, noHearts, 'LoadingEvents'],

  ['events', some, noGuides, oneHeart, 'Content'],
  ['events while the guides take long', some, lateGuides, oneHeart, 'Content'],
  ['events whose refresh has failed', { ...some, isIncomplete: true }, failedGuides, oneHeart, 'Content'],

  ['neither events nor guides', none, noGuides, noHearts, 'Empty'],
  ['a refresh of nothing', andLoading(none), noGuides, noHearts, 'Empty'],
  ['the only saved event was deleted', none, noGuides, oneHeart, 'Empty'],
  ['guides alone', none, oneGuide, noHearts, 'Content'],
  ['a refresh of guides alone', andLoading(none), oneGuide, noHearts, 'Content'],
  ['no events while the guides take long', none, lateGuides, noHearts, 'LoadingGuides'],

  ['the first event was just saved', andLoading(none), noGuides, oneHeart, 'LoadingEvents'],
  ['the first event was saved without a network', incomplete, noGuides, oneHeart, 'Error'],
  ['it was removed again', incomplete, noGuides, noHearts, 'Empty'],

  ['the events have failed', failed, oneGuide, oneHeart, 'Error'],
  ['the events have failed and are tried again', andLoading(failed), oneGuide, noHearts, 'LoadingEvents'],
  ['the guides have failed', none, failedGuides, noHearts, 'Error'],
  ['the guides have failed and are tried again', andLoading(none), failedGuides, noHearts, 'LoadingEvents'],
])('%s', (_case, events, followed, hearts, status) => {
  expect(getScreenStatus(events, followed, hearts)).toBe(status);
});
