/*
 * Builds three Lottie spinner documents at import. Each turns its shapes once around the canvas
 * centre in 50 frames: two lay a partial arc over a faint full ring, the third strokes a whole
 * ring with a gradient.
 */
import { color } from 'attendee-common';
import { fixed, gradientStops, group, linear, lottieDocument, rgb, shapeLayer } from './lottie';

const CANVAS = 500;
const FRAMES = 50;
/** The ring is drawn in a 32-unit box. */
const SCALE = (CANVAS / 32) * 100;

/**
 * The diameter of 28 plus half the 4-unit stroke on either side fills the 32-unit box exactly, so
 * a wider line would be cut off.
 */
const circle = { ty: 'el', d: 1, p: fixed([0, 0]), s: fixed([28, 28]) };
const line = { w: fixed(4), lc: 1, lj: 1, ml: 4 };

export const defaultAnimation = ringWithArc(color.text.corefgBase);
export const inverseAnimation = ringWithArc(color.text.white);
export const gradientAnimation = turning([
  group([
    circle,
    {
      ty: 'gs',
      t: 1,
      ...line,
      o: fixed(100),
      s: fixed([-16, 0]),
      e: fixed([16, 0]),
      g: gradientStops(['#FF5E30', '#CEFF58']),
    },
  ]),
]);

function ringWithArc(hex: string) {
  const stroke = (opacity: number) => ({ ty: 'st', ...line, c: fixed([...rgb(hex), 1]), o: fixed(opacity) });
  // Keeps the first 30 percent of the path, an arc of 108 degrees.
  const arc = { ty: 'tm', m: 1, s: fixed(0), e: fixed(30), o: fixed(0) };
  // An ellipse's path starts at twelve o'clock; the arc starts at three.
  return turning([group([circle, arc, stroke(100)], 90), group([circle, stroke(20)])]);
}

function turning(shapes: object[]) {
  const transform = {
    p: fixed([CANVAS / 2, CANVAS / 2, 0]),
    s: fixed([SCALE, SCALE, 100]),
    r: linear(0, [0], FRAMES, [360]),
  };
  return lottieDocument('5.7.0', CANVAS, CANVAS, FRAMES, [shapeLayer(shapes, transform, 0, FRAMES)]);
}
