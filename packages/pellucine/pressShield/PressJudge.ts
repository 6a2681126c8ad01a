/** A finger's place in the window, in points, and the time as `now` tells it. */
export interface Touch {
  x: number;
  y: number;
  time: number;
}

interface Rule {
  /** For how long after the change a press can still be meant for what was there before. */
  pauseMs: number;
  /** Whether each further press on the same spot prolongs the time. */
  isProlonged?: boolean;
  /** For presses that JavaScript never sees: any press can be the second tap of a double tap. */
  isAnywhere?: boolean;
}

/** What can happen to the content of a shield. */
export const CONTENT_CHANGES = {
  /** A new screen or sheet. Slow double taps are 600 ms apart, and a phone needs half of that to slide it in. */
  opened: { pauseMs: 650, isProlonged: true },
  /** A screen that the user knows is back, or a row or a control stands where another one stood. */
  replaced: { pauseMs: 400 },
  /** The host has been asked to cover the screen. */
  leaving: { pauseMs: 650, isAnywhere: true },
  /** The screen was covered by the host. */
  returned: { pauseMs: 400, isAnywhere: true },
} satisfies Record<string, Rule>;

export type ContentChange = keyof typeof CONTENT_CHANGES;

/** When each change has happened last. */
export type ChangeTimes = Partial<Record<ContentChange, number>>;

/** Fingers don't hit the same point twice. */
const SAME_SPOT = 40;

/**
 * Tells the second tap of a double tap, which must not press what the first one has brought under the finger: it hits
 * the same spot, which shows something else since the last press that did anything.
 */
export class PressJudge {
  /** The last press, ignored or not, as the finger was lifted. */
  private previous?: Touch;
  private actedAt = Number.NEGATIVE_INFINITY;
  private current?: { start: Touch; isIgnored: boolean };

  /** Judges the press that starts with this touch. Of nested shields, each asks for its own content. */
  ignores(start: Touch, changes: ChangeTimes): boolean {
    if (this.current?.start.time !== start.time) {
      // A touch ends unheard if its target has gone meanwhile.
      if (this.current) this.previous = this.current.start;
      this.current = { start, isIgnored: false };
    }
    this.current.isIgnored ||= Object.entries(changes).some(([change, time]) =>
      this.isMeantForFormer(start, CONTENT_CHANGES[change as ContentChange], time),
    );
    return this.current.isIgnored;
  }

  /** The finger was lifted, or, without a place, something else has taken the touch. */
  end(touch?: Touch) {
    const { start, isIgnored } = this.current ?? {};
    this.current = undefined;
    // A scroll is no press.
    if (!start || !touch || !isSameSpot(start, touch)) return;
    this.previous = touch;
    if (!isIgnored) this.actedAt = start.time;
  }

  private isMeantForFormer(start: Touch, { pauseMs, isProlonged, isAnywhere }: Rule, changedAt: number) {
    const isEarly = start.time - changedAt < pauseMs;
    if (isAnywhere) return isEarly;
    if (!this.previous || !isSameSpot(this.previous, start) || changedAt < this.actedAt) return false;
    return isEarly || (isProlonged === true && start.time - this.previous.time < pauseMs);
  }
}

const isSameSpot = (one: Touch, other: Touch) => Math.hypot(one.x - other.x, one.y - other.y) < SAME_SPOT;

/** Knows the presses on all screens and sheets. */
export const pressJudge = new PressJudge();

/** Unlike the date, this clock is never set. */
export const now = () => performance.now();

declare const performance: { now(): number };
