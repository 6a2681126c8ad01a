/*
 * Checks the arithmetic that puts a box beside its trigger, within bounds that run from 8 to 382
 * across and from 50 to 750 down.
 */
import { type Placement, placeBeside, type Rect } from './placeBeside';

const screen = { x: 8, y: 50, width: 374, height: 700 };
const size = { width: 200, height: 100 };
const middle = { x: 150, y: 400, width: 40, height: 20 };

test.each<[string, Placement, Rect, { left: number; top: number }]>([
  ['below, middle to middle', 'bottom', middle, { left: 70, top: 424 }],
  ['above, right edges in line', 'top right', { ...middle, x: 300 }, { left: 140, top: 296 }],
  ['at the right, top edges in line', 'right top', { ...middle, x: 20 }, { left: 64, top: 400 }],
  ['above, where there is no room below', 'bottom', { ...middle, y: 700 }, { left: 70, top: 596 }],
  ['below, where there is no room above', 'top', { ...middle, y: 60 }, { left: 70, top: 84 }],
  ['within the screen at its edge', 'bottom', { ...middle, x: 350 }, { left: 182, top: 424 }],
])('stands %s', (_, placement, trigger, place) => {
  expect(placeBeside(trigger, size, screen, { placement, offset: 4 })).toEqual(place);
});

// Above, the box would start at 400 - 4 - 660 = -264; below, it would end at 424 + 660 = 1084.
// Neither fits, so it stays below and is pushed up to 750 - 660 = 90, over the trigger.
test('stays on the wished side where neither has room, and in sight', () => {
  const tall = { width: 200, height: 660 };
  const wish = { placement: 'bottom', offset: 4 } as const;
  expect(placeBeside(middle, tall, screen, wish)).toEqual({ left: 70, top: 90 });
});
