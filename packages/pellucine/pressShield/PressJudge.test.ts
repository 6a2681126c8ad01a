/*
 * Plays series of taps against a `PressJudge` and checks which of them it ignores. Touches and
 * changes carry made-up times in milliseconds, and the judge compares only these, so no clock has
 * to be faked. The table covers whole taps through `acts`; the tests after it call `ignores` and
 * `end` themselves, for nested shields and for touches that end in another way.
 */
import { type ChangeTimes, PressJudge } from './PressJudge';

interface Tap {
  /**
   * When the finger comes down. The judge also tells presses apart by this time, so two taps of a
   * case must not share it.
   */
  at: number;
  /** How far from the button "Continue", in points. */
  beside?: number;
  /** What has happened to the content by then. */
  on?: ChangeTimes;
}

/** Whether each of the taps does something. The finger stays down for 80 ms. */
function acts(taps: Tap[]) {
  // One judge for all taps of a case, since each verdict depends on the presses before it.
  const judge = new PressJudge();
  return taps.map(({ at, beside = 0, on = {} }) => {
    const touch = { x: 200, y: 600 + beside, time: at };
    const isIgnored = judge.ignores(touch, on);
    // Ends where it began, so it counts as a press and not as a scroll. The 80 ms matter to rules
    // that count from the end of the last press.
    judge.end({ ...touch, time: at + 80 });
    return !isIgnored;
  });
}

const opened = { opened: 150 };
const replaced = { replaced: 150 };
const moved = { moved: 150 };

// Limits are exclusive: with `opened` at 150, a tap at 790 is 640 ms late and ignored, one at 800
// is 650 ms late and acts. In the row of taps, 1200 comes 620 ms after the previous end at 580 and
// is ignored, while 2630 comes 650 ms after 1980 and acts. On the displaced row, 6400 acts
// although the last tap was 300 ms before, because 1200 ms have passed since the change.
test.each<[string, Tap[], boolean[]]>([
  ['a double tap on what opens something', [{ at: 0 }, { at: 350, on: opened }], [true, false]],
  ['a slow one, as soon as it is there', [{ at: 0 }, { at: 790, on: opened }], [true, false]],
  ['a press that was meant for it', [{ at: 0 }, { at: 800, on: opened }], [true, true]],
  [
    'taps in a row, each too soon after the last one',
    [{ at: 0 }, ...[500, 1200, 1900, 2630].map(at => ({ at, on: opened }))],
    [true, false, false, false, true],
  ],
  ['another place on a new screen', [{ at: 0 }, { at: 300, beside: 40, on: opened }], [true, true]],
  ['a finger that has moved a little', [{ at: 0 }, { at: 300, beside: 39, on: opened }], [true, false]],
  [
    'a double tap on what was there already',
    [
      { at: 200, on: opened },
      { at: 400, on: opened },
    ],
    [true, true],
  ],
  [
    'going back through several screens',
    [{ at: 0 }, { at: 540, on: replaced }, { at: 600, on: replaced }],
    [true, false, true],
  ],
  [
    'three fast taps on a row that moves up',
    [{ at: 0 }, ...[300, 600].map(at => ({ at, on: moved }))],
    [true, false, false],
  ],
  [
    'deliberate taps on rows that move up',
    [{ at: 0 }, ...[450, 900].map(at => ({ at, on: moved }))],
    [true, false, true],
  ],
  [
    'a tap that a busy phone handles only after the screen has opened',
    [{ at: 0 }, { at: 120, on: opened }],
    [true, false],
  ],
  [
    'a screen that was opened and has changed since',
    [{ at: 0 }, { at: 790, on: { ...opened, replaced: 160 } }],
    [true, false],
  ],
  [
    "any place after a return from the host's own pages",
    [
      { at: 500, beside: 200, on: { returned: 150 } },
      { at: 550, beside: 200, on: { returned: 150 } },
    ],
    [false, true],
  ],
  [
    'any place while the host opens a page',
    [{ at: 0 }, { at: 790, beside: 200, on: { leaving: 150 } }],
    [true, false],
  ],
  [
    'a row that a refresh has put there, and the next press on it',
    [{ at: 5300 }, { at: 5750 }].map(({ at }) => ({ at, on: { opened: 150, displaced: 5200 } })),
    [false, true],
  ],
  [
    'a double tap on such a row',
    [{ at: 5500 }, { at: 5800 }].map(({ at }) => ({ at, on: { displaced: 5200 } })),
    [false, false],
  ],
  [
    'fast taps on such a row that go on and on',
    [5500, 5800, 6100, 6400].map(at => ({ at, on: { moved: 5200, displaced: 5200 } })),
    [false, false, false, true],
  ],
  [
    'a double tap where the app opens a sheet by itself',
    [
      { at: 600, on: { appeared: 150 } },
      { at: 900, on: { appeared: 150 } },
    ],
    [false, false],
  ],
])('%s', (_case, taps, expected) => {
  expect(acts(taps)).toEqual(expected);
});

test('judges a touch once, with the content of all shields around it', () => {
  const judge = new PressJudge();
  const first = { x: 200, y: 600, time: 0 };
  judge.ignores(first, {});
  judge.end(first);
  // The same time in all three calls makes them one press. Once `opened` has made it ignored,
  // asking with no changes can't undo that.
  const second = { ...first, time: 300 };
  expect(judge.ignores(second, {})).toBe(false);
  expect(judge.ignores(second, opened)).toBe(true);
  expect(judge.ignores(second, {})).toBe(true);
});

test.each([
  ['a scroll', { x: 200, y: 480, time: 500 }],
  ['a touch that a list has taken', undefined],
])('%s is no press', (_case, end) => {
  const judge = new PressJudge();
  const first = { x: 200, y: 600, time: 0 };
  judge.ignores(first, {});
  judge.end(first);
  judge.ignores({ ...first, time: 300 }, opened);
  judge.end(end);
  // 660 ms after the change, only a remembered press could still prolong the pause. Had the one at
  // 300 been kept, this would come too soon after it; the one at 0 is long enough ago.
  expect(judge.ignores({ ...first, time: 810 }, opened)).toBe(false);
});

test('remembers a press whose target has gone before the finger was lifted', () => {
  const judge = new PressJudge();
  const first = { x: 200, y: 600, time: 0 };
  judge.ignores(first, {});
  // `end` was never called for the first press. The new start time makes the judge store it now,
  // with its start as its end.
  expect(judge.ignores({ ...first, time: 300 }, opened)).toBe(true);
});
