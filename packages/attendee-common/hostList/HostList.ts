import { onSessionChange, whileSameAccount } from '../account/accountScope';
import { Listeners } from '../listeners/Listeners';
import { startTimeLimit } from '../timeLimits/startTimeLimit';

interface State {
  status: 'loading' | 'loaded' | 'failed';
  hostIds: readonly string[];
  changes: readonly Change[];
}

interface Change {
  id: string;
  isListed: boolean;
  /** When the host had saved it. */
  endedAt: number;
}

const LOADING: State = { status: 'loading', hostIds: [], changes: [] };

/** What the host answers comes from the platform, which may still lack a change that is younger. */
const LAG_MS = 15_000;

/** The list that the host sends may lack a younger one. Nobody gets to a page of its own and presses there so soon. */
const SAVING_MS = 2000;

/**
 * A list of ids that the host keeps for the user, one for all roots. What the user has just changed here counts most, then
 * what the host sends after a change on a page of its own, then what it answers. A change that fails takes back only
 * itself.
 */
export class HostList {
  private state = LOADING;
  private shownIds: readonly string[] = [];
  private request?: { sentAt: number };
  private startedAt = Date.now();
  private heardAt = 0;
  private readonly removals = new Map<string, Change>();
  private readonly readers = new Listeners();

  constructor(private readonly askHost: () => Promise<readonly string[]>) {
    onSessionChange(() => {
      this.request = undefined;
      this.startedAt = Date.now();
      this.heardAt = 0;
      this.removals.clear();
      this.update(LOADING);
      this.read();
    });
  }

  subscribe = this.readers.subscribe;
  getIds = () => this.shownIds;
  getStatus = () => this.state.status;
  /** Whether the user has just taken it off the list. Other responses of the platform may still have it. */
  hasJustRemoved = (id: string, askedAt: number) =>
    !this.shownIds.includes(id) && Math.abs(askedAt - (this.removals.get(id)?.endedAt ?? 0)) < LAG_MS;

  /** Asks the host for its list. What is shown stays meanwhile, and when that fails. */
  read = async (repeats = 2) => {
    const sentAt = Date.now();
    // Several roots can come to the front together.
    if (this.request && sentAt - this.request.sentAt < 1000) return;
    const request = { sentAt };
    this.request = request;
    try {
      const hostIds = await whileSameAccount(this.askHost());
      // Either list may be the late one. Their order says nothing, as the host may keep a set.
      const isNews = String([...hostIds].sort()) !== String([...this.shownIds].sort());
      if (repeats > 0 && (isNews || this.state.status !== 'loaded'))
        startTimeLimit(() => this.read(repeats - 1), LAG_MS + 1000);
      const coveredUntil = sentAt - LAG_MS;
      if (this.heardAt < coveredUntil) this.take(hostIds, coveredUntil);
    } catch {
      if (request === this.request && this.state.status === 'loading') this.update({ status: 'failed' });
    }
    if (request === this.request) this.request = undefined;
  };

  /** For a user who asks for the list: it counts as loading again if it has failed to load. */
  refresh = () => {
    if (this.state.status === 'failed') this.update({ status: 'loading' });
    this.read();
  };

  /** Takes the host's list after a change. One with an `identifier` was made in a root, and all of them show it already. */
  hear = ({ ids, identifier }: { ids: readonly string[]; identifier?: string }) => {
    if (identifier || String(ids) === String(this.shownIds)) return;
    const coveredUntil = Date.now() - SAVING_MS;
    const isNewSession = this.startedAt > coveredUntil;
    // At the sign-in, the host may send an empty list before it has loaded the user's.
    if (isNewSession && ids.length === 0) return this.refresh();
    if (!isNewSession) this.heardAt = Date.now();
    this.take(ids, coveredUntil);
  };

  /** Shows a change of the user's at once, and takes it back if the host fails to save it. Settles like `saving`. */
  async change(id: string, isListed: boolean, saving?: Promise<void>) {
    const change = { id, isListed, endedAt: Number.POSITIVE_INFINITY };
    if (!isListed) this.removals.set(id, change);
    this.update({ changes: [...this.state.changes, change] });
    try {
      await saving;
      change.endedAt = Date.now();
    } catch (error) {
      this.update({ changes: this.state.changes.filter(other => other !== change) });
      throw error;
    }
  }

  /** Lays the changes over it that it may lack. */
  private take(hostIds: readonly string[], coveredUntil: number) {
    const changes = this.state.changes.filter(({ endedAt }) => endedAt > coveredUntil);
    this.update({ status: 'loaded', hostIds, changes });
  }

  private update(news: Partial<State>) {
    this.state = { ...this.state, ...news };
    const ids = this.state.changes.reduce(apply, this.state.hostIds);
    if (String(ids) !== String(this.shownIds)) this.shownIds = ids;
    this.readers.notify();
  }
}

function apply(ids: readonly string[], { id, isListed }: Change): readonly string[] {
  if (!isListed) return ids.filter(other => other !== id);
  return ids.includes(id) ? ids : [...ids, id];
}
