/** A finger's place in the window, in points, and the time as `now` tells it. */
export interface Touch {
  x: number;
  y: number;
  time: number;
}

interface Rule {
  /** For how long after the change a press can still be meant for what was there before. */
  pauseMs: number;
  /** Each further press on the same spot prolongs the time, counted from its start or its end. */
  prolongedFrom?: 'start' | 'end';
  /** Whoever still taps so long after the change means what they see. Without it, a series has no end. */
  maxMs?: number;
  /** For presses that JavaScript never sees: any press can be the second tap of a double tap. */
  isAnywhere?: boolean;
}

/** What can happen to the content of a shield. */
export const CONTENT_CHANGES = {
  /** A new screen or sheet. Slow double taps are 600 ms apart, and a phone needs half of that to slide it in. */
  opened: { pauseMs: 650, prolongedFrom: 'end' },
  /** A sheet that the app opens by itself. A tap can be meant for anything that lay there. */
  appeared: { pauseMs: 650, prolongedFrom: 'end', isAnywhere: true },
  /** A screen that the user knows is back, maybe one of several that they go back through. */
  replaced: { pauseMs: 400 },
  /** A row or a control stands where another one stood. Taps 450 ms apart are deliberate, however long each one lasts. */
  moved: { pauseMs: 400, prolongedFrom: 'start', maxMs: 1200 },
  /** The same, where a press on the wrong row does harm. Any tap can be meant for the one that stood there. */
  displaced: { pauseMs: 400, prolongedFrom: 'start', maxMs: 1200, isAnywhere: true },
  /** The host has been asked to cover the screen. */
  leaving: { pauseMs: 650, isAnywhere: true },
  /** The screen was covered by the host. */
  returned: { pauseMs: 400, isAnywhere: true },
} satisfies Record<string, Rule>;

export type ContentChange = keyof typeof CONTENT_CHANGES;

/** When each change has happened last. */
export type ChangeTimes = Partial<Record<ContentChange, number>>;

/** Some controls ask the phone something before they open a sheet. */
const RESPONSE_MS = 1000;

/** Fingers don't hit the same point twice. */
const SAME_SPOT = 40;

/**
 * Tells the second tap of a double tap, which must not press what the first one has brought under the finger: it hits
 * the same spot, which shows something else since the last press that did anything.
 */
export class PressJudge {
  /** The last press, ignored or not. It prolongs only what has changed since then, or what it was ignored for. */
  private previous?: { start: Touch; end: Touch; since: number };
  private actedAt = Number.NEGATIVE_INFINITY;
  private current?: { start: Touch; ignoredFor?: number };

  /** Judges the press that starts with this touch. Of nested shields, each asks for its own content. */
  ignores(start: Touch, changes: ChangeTimes): boolean {
    if (this.current?.start.time !== start.time) {
      // A touch ends unheard if its target has gone meanwhile.
      if (this.current) this.remember(this.current, this.current.start);
      this.current = { start };
    }
    this.current.ignoredFor ??= Object.entries(changes).find(([change, time]) =>
      this.isMeantForFormer(start, CONTENT_CHANGES[change as ContentChange], time),
    )?.[1];
    return this.isIgnoring;
  }

  /** Whether the finger is down for a press that is ignored. */
  get isIgnoring() {
    return this.current?.ignoredFor !== undefined;
  }

  /** Whether a press can have led to what happens now. */
  hasJustActed() {
    return now() - this.actedAt < RESPONSE_MS;
  }

  /** The finger was lifted, or, without a place, something else has taken the touch. */
  end(touch?: Touch) {
    const press = this.current;
    this.current = undefined;
    // A scroll is no press.
    if (!press || !touch || !isSameSpot(press.start, touch)) return;
    this.remember(press, touch);
    if (press.ignoredFor === undefined) this.actedAt = press.start.time;
  }

  private remember({ start, ignoredFor = start.time }: { start: Touch; ignoredFor?: number }, end: Touch) {
    this.previous = { start, end, since: ignoredFor };
  }

  private isMeantForFormer(start: Touch, rule: Rule, changedAt: number) {
    const { pauseMs, prolongedFrom, maxMs = Number.POSITIVE_INFINITY, isAnywhere } = rule;
    const age = start.time - changedAt;
    const isEarly = age < pauseMs;
    if (isAnywhere && isEarly) return true;
    if (!this.previous || !isSameSpot(this.previous.end, start) || changedAt < this.actedAt) return false;
    if (isEarly || !prolongedFrom || age >= maxMs) return isEarly;
    return changedAt >= this.previous.since && start.time - this.previous[prolongedFrom].time < pauseMs;
  }
}

const isSameSpot = (one: Touch, other: Touch) => Math.hypot(one.x - other.x, one.y - other.y) < SAME_SPOT;

/** Knows the presses on all screens and sheets. */
export const pressJudge = new PressJudge();

/** Unlike the date, this clock is never set. */
export const now = () => performance.now();

declare const performance: { now(): number };
