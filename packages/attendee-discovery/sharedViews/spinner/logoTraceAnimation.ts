import { fixed, gradientStops, group, linear, lottieDocument, shapeLayer } from './lottie';

const FRAMES = 54;
const FRAMES_PER_PIECE = 7;
const CENTER = [540, 500, 0];

const OUTER = 420;
const INNER = 250;
/** The length of a Bézier handle that draws a quarter of a unit circle. */
const HANDLE = 0.5523;

const quarterRing = {
  c: true,
  v: [
    [0, -OUTER],
    [OUTER, 0],
    [INNER, 0],
    [0, -INNER],
  ],
  o: [
    [OUTER * HANDLE, 0],
    [0, 0],
    [0, -INNER * HANDLE],
    [0, 0],
  ],
  i: [
    [0, 0],
    [0, -OUTER * HANDLE],
    [0, 0],
    [INNER * HANDLE, 0],
  ],
};

const corners = [
  [180, 60],
  [560, 440],
  [440, 560],
  [60, 180],
];
const tail = { c: true, v: corners, o: corners.map(() => [0, 0]), i: corners.map(() => [0, 0]) };

/** The letter Q: four quarters of a ring, clockwise, then the tail. */
const pieces = [
  ...[180, 270, 0, 90].map(rotation => ({ outline: quarterRing, rotation })),
  { outline: tail, rotation: 0 },
];

export const logoTraceAnimation = lottieDocument(
  '4.8.0',
  1144,
  1080,
  FRAMES,
  pieces.flatMap(layersOfPiece).reverse(),
);

/** Bottom layer first: a gradient that slides in, and the piece's outline as its alpha matte. */
function layersOfPiece({ outline, rotation }: (typeof pieces)[number], index: number) {
  const start = index * FRAMES_PER_PIECE;
  const end = start + FRAMES_PER_PIECE;
  const sweep = [
    { ty: 'rc', d: 1, p: fixed([0, 0]), s: fixed([1200, 1200]), r: fixed(0) },
    {
      ty: 'gf',
      t: 1,
      r: 1,
      o: fixed(100),
      s: linear(start, [-600, 0], end + FRAMES_PER_PIECE, [300, 0]),
      e: linear(start, [0, 0], end + FRAMES_PER_PIECE, [1200, 0]),
      g: gradientStops(['#FF5E30', '#FFB044', '#CEFF58']),
    },
  ];
  const fill = { ty: 'fl', r: 1, c: fixed([1, 1, 1, 1]), o: fixed(100) };
  const place = { p: fixed(CENTER), r: fixed(rotation) };
  const slideIn = { ...place, a: linear(start, [600, 0, 0], end, [0, 0, 0]) };
  return [
    { ...shapeLayer([group(sweep)], slideIn, start, FRAMES), tt: 1 },
    { ...shapeLayer([group([{ ty: 'sh', ks: { a: 0, k: outline } }, fill])], place, start, FRAMES), td: 1 },
  ];
}
