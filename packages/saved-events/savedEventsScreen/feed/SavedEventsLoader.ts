import { AccountChangedError, isOutdated, Status, whileSameAccount } from 'attendee-common';
import { savedEventKey } from 'guides';
import { type DestinationEvent, readDestinationEvent } from '../../data/DestinationEvent';
import { getAllSavedEvents } from '../../data/getAllSavedEvents';
import { type DayGroups, groupEventsByDate, removeRecentlyRemoved } from '../../data/groupEventsByDate';
import { reportLoad } from '../../telemetry/reportLoad';

export interface SavedEvents {
  /** Once "Ready" it stays so: a later failure leaves the events as they are. */
  status: Status;
  groups: DayGroups;
  isLoading: boolean;
  /** Whether the last load failed, or the request of an event. */
  isIncomplete: boolean;
}

export const NOTHING_LOADED: SavedEvents = {
  status: Status.Initial,
  groups: {},
  isLoading: false,
  isIncomplete: false,
};

interface Handlers {
  onChange: (savedEvents: SavedEvents) => void;
  onRefreshing: (isRefreshing: boolean) => void;
  onFailure: () => void;
}

type GetStored = (key: string) => unknown;

/** Keeps the saved events in step with the bookmarks. One load runs at a time. */
export class SavedEventsLoader {
  private savedEvents = NOTHING_LOADED;
  private bookmarks: readonly string[] = [];
  /** What the last load was for, without the bookmarks that have been removed since. */
  private loadedIds: readonly string[] = [];
  private loadedEvents: DestinationEvent[] = [];
  private loadedAt?: number;
  private getStored: GetStored = () => undefined;

  constructor(private readonly handlers: Handlers) {}

  /** Drops the events that are no longer saved at once, and loads only if others have been saved. */
  setBookmarks(bookmarks: readonly string[]) {
    const wasOneAdded = hasOthers(bookmarks, this.bookmarks);
    this.bookmarks = bookmarks;
    if (this.savedEvents.status === Status.Ready) this.show(this.savedEvents.groups);
    else this.showStored();
    if (wasOneAdded || this.savedEvents.status !== Status.Ready) this.load();
  }

  /** Loads only if an event has been saved since the last load that succeeded. */
  loadMissing() {
    if (hasOthers(this.bookmarks, this.loadedIds)) this.load();
  }

  /** Until something is loaded, what another screen has stored is shown. */
  setStore(getStored: GetStored) {
    this.getStored = getStored;
    if (this.savedEvents.status !== Status.Ready) this.showStored();
  }

  /** The groups hold texts in the app's language and times on the phone's clock: call it when either changes. */
  regroup() {
    if (this.loadedAt === undefined) this.showStored();
    else this.show(groupEventsByDate(this.loadedEvents));
  }

  /** For the user who comes back to the events. What has failed is not repeated here, or each return would say so. */
  refreshIfOutdated() {
    const { isIncomplete } = this.savedEvents;
    if (!isIncomplete && this.loadedAt !== undefined && isOutdated(this.loadedAt)) this.load();
  }

  async load({ isRefresh = false } = {}) {
    if (this.savedEvents.isLoading) return;
    this.update({ isLoading: true });
    if (isRefresh) this.handlers.onRefreshing(true);
    await this.loadBookmarked();
    this.update({ isLoading: false });
    if (isRefresh) this.handlers.onRefreshing(false);
  }

  private async loadBookmarked(): Promise<void> {
    const { bookmarks } = this;
    const wasOneAddedSince = () => hasOthers(this.bookmarks, bookmarks);
    reportLoad.started(bookmarks.length);
    try {
      const { groupedEvents, eventData, isIncomplete } = await whileSameAccount(
        getAllSavedEvents(bookmarks, this.loadedEvents),
      );
      if (wasOneAddedSince()) return this.loadBookmarked();
      this.loadedIds = bookmarks;
      this.loadedEvents = eventData;
      this.loadedAt = Date.now();
      this.update({ isIncomplete });
      this.show(groupedEvents);
      reportLoad.succeeded(eventData.length);
    } catch (error) {
      if (error instanceof AccountChangedError) return;
      if (wasOneAddedSince()) return this.loadBookmarked();
      this.update({ isIncomplete: true });
      if (this.savedEvents.status !== Status.Ready) this.update({ status: Status.Error });
      this.handlers.onFailure();
      reportLoad.failed(error);
    }
  }

  private showStored() {
    const events = this.bookmarks.flatMap(
      id => readDestinationEvent(this.getStored(savedEventKey(id))) ?? [],
    );
    if (events.length > 0) this.show(groupEventsByDate(events));
  }

  private show(groups: DayGroups) {
    this.loadedIds = this.loadedIds.filter(isIn(this.bookmarks));
    this.update({ status: Status.Ready, groups: removeRecentlyRemoved(this.bookmarks, groups) });
  }

  private update(changes: Partial<SavedEvents>) {
    this.savedEvents = { ...this.savedEvents, ...changes };
    this.handlers.onChange(this.savedEvents);
  }
}

const hasOthers = (ids: readonly string[], known: readonly string[]) => !ids.every(isIn(known));

function isIn(ids: readonly string[]) {
  const known = new Set(ids);
  return (id: string) => known.has(id);
}
