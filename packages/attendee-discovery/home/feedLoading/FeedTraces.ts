import { logActionEvent } from '../../telemetry/analytics';
import {
  abandonTraceForTimeToInteract as abandon,
  startTraceForTimeToInteract as start,
  stopTraceForTimeToInteract as stop,
  stopStartupTraceForTimeToInteract,
} from '../../telemetry/diagnostics';
import { HEAP_SCREENS } from '../../telemetry/heapEvents';
import { MetricTraceLabel } from '../../telemetry/MetricTraceLabel';

const PAGE_LOAD = MetricTraceLabel.REACT_HOME_FEED;
const AUTH_WAIT = MetricTraceLabel.REACT_HOME_FEED_AUTH_LOAD;
const RENDERING = MetricTraceLabel.REACT_HOME_FEED_RENDERING;

/** How long the feed takes to show. Every measurement that starts ends once. */
export class FeedTraces {
  /** "cached": reported as finished, but no new page load starts until the fresh feed is there. */
  private pageLoad: 'none' | 'running' | 'cached' = 'none';
  private authWait: 'none' | 'running' | 'done' = 'none';
  private hasTracedFirstFeed = false;
  private firstFeedLabel: string | undefined;

  /** The feed is on screen and about to load: at mount, for a new place, for a new user. */
  begin(isAuthenticated: boolean | undefined) {
    if (this.pageLoad === 'none') {
      this.pageLoad = 'running';
      start(PAGE_LOAD);
      logPageLoad('PageLoadStart');
    }
    if (this.authWait === 'none') {
      this.authWait = 'running';
      start(AUTH_WAIT);
    }
    if (isAuthenticated === undefined || this.hasTracedFirstFeed) return;
    this.authKnown();
    this.hasTracedFirstFeed = true;
    this.firstFeedLabel = isAuthenticated
      ? MetricTraceLabel.REACT_HOME_FEED_LOGGED_IN
      : MetricTraceLabel.REACT_HOME_FEED_LOGGED_OUT;
    start(this.firstFeedLabel);
  }

  authKnown() {
    if (this.authWait !== 'running') return;
    this.authWait = 'done';
    stop(AUTH_WAIT);
  }

  /** Measures the change of the shown sections, which also ends the load. */
  render(show: () => void, { isFromCache = false } = {}) {
    start(RENDERING);
    show();
    const wasStarted = this.pageLoad !== 'none';
    this.finish();
    if (isFromCache && wasStarted) this.pageLoad = 'cached';
    stop(RENDERING);
  }

  finish() {
    this.end(stop, 'PageLoadFinish');
  }

  abandon() {
    this.end(abandon, 'PageLoadAbandoned');
    abandon(RENDERING);
  }

  private end(endTrace: (label: string) => unknown, action: string) {
    stopStartupTraceForTimeToInteract();
    if (this.firstFeedLabel) endTrace(this.firstFeedLabel);
    this.firstFeedLabel = undefined;
    if (this.pageLoad === 'running') {
      endTrace(PAGE_LOAD);
      logPageLoad(action);
    }
    this.pageLoad = 'none';
  }
}

const logPageLoad = (action: string) =>
  logActionEvent(action, { timestamp: String(Date.now()), Screen: HEAP_SCREENS.FEED });
