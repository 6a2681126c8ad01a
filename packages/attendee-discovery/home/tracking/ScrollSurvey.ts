import { fireAndForget, storage, surveys } from 'attendee-common';
import { fetchUserId } from '../../config/fetchUserId';
import { StorageKeys } from '../../config/StorageKeys';

const SCROLL_TIME_MS = 30_000;

/** Asks for the Discover survey after 30 seconds of scrolling, until it has been presented once on this device. */
export class ScrollSurvey {
  private scrollStart: number | undefined;
  private scrolledMs = 0;
  private isShown = false;
  private isAsking = false;
  private isInSight = false;

  loadShownMark() {
    fireAndForget('Failed to read the survey mark', async () => {
      if ((await storage.get(StorageKeys.SPRIG_DISCOVERY_SURVEY_SHOWN)) !== null) this.isShown = true;
    });
  }

  /** A focus effect of its screen. */
  appear = () => {
    this.isInSight = true;
    return () => {
      this.isInSight = false;
    };
  };

  dragBegan() {
    this.scrollStart ??= Date.now();
  }

  /** For the user who comes back: the time away is no scrolling. */
  forgetDrag() {
    this.scrollStart = undefined;
  }

  scrollEnded(screen: 'feed' | 'search', isAuthenticated: boolean) {
    if (this.scrollStart === undefined) return;
    this.scrolledMs += Date.now() - this.scrollStart;
    this.scrollStart = undefined;
    if (this.scrolledMs < SCROLL_TIME_MS || this.isShown || this.isAsking) return;

    this.isAsking = true;
    fireAndForget('Failed to present the Discover survey', () => this.ask(screen, isAuthenticated)).then(
      () => {
        this.isAsking = false;
      },
    );
  }

  private async ask(screen: string, isAuthenticated: boolean) {
    const userId = isAuthenticated ? await fetchUserId() : undefined;
    const event = { name: 'DISCOVERY_SCROLL', userId, properties: { screen } };
    if (!(await surveys.trackAndPresent(event, () => this.isInSight))) return;
    this.isShown = true;
    await storage.set(StorageKeys.SPRIG_DISCOVERY_SURVEY_SHOWN, 'true');
  }
}
