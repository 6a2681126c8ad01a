/*
 * Builds Lottie JSON from plain objects. Values are wrapped as fixed or linear, go into shapes and
 * transforms, then into groups, layers and at last a document.
 */
import type { LottiePlayer } from 'attendee-common';
import type { ComponentProps } from 'react';

// The few parts of the Lottie format that the spinners need.

type LottieDocument = ComponentProps<typeof LottiePlayer>['source'];

type Value = number | number[];

export const fixed = (value: Value) => ({ a: 0, k: value });

/**
 * The handles at (0, 0) and (1, 1) make the speed constant. The last keyframe has no end value, as
 * nothing follows it.
 */
export const linear = (fromFrame: number, from: number[], toFrame: number, to: number[]) => ({
  a: 1,
  k: [
    { t: fromFrame, s: from, e: to, i: { x: 1, y: 1 }, o: { x: 0, y: 0 } },
    { t: toFrame, s: to },
  ],
});

/** "#RRGGBB" as three fractions. */
export const rgb = (hex: string) =>
  [1, 3, 5].map(start => Number.parseInt(hex.slice(start, start + 2), 16) / 255);

/** Evenly spaced stops. */
export const gradientStops = (colors: string[]) => ({
  p: colors.length,
  k: fixed(colors.flatMap((hex, index) => [index / (colors.length - 1), ...rgb(hex)])),
});

/**
 * The format expects a group's transform as its last item.
 */
export const group = (items: object[], rotation = 0) => ({
  ty: 'gr',
  it: [
    ...items,
    { ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(rotation), o: fixed(100) },
  ],
});

/**
 * The transform is spread last, so it replaces just the defaults it names.
 */
export const shapeLayer = (shapes: object[], transform: object, firstFrame: number, lastFrame: number) => ({
  ty: 4,
  ddd: 0,
  sr: 1,
  st: 0,
  ip: firstFrame,
  op: lastFrame,
  ks: { o: fixed(100), r: fixed(0), a: fixed([0, 0, 0]), s: fixed([100, 100, 100]), ...transform },
  shapes,
});

/**
 * Layers are numbered from 1, the topmost first. At 30 frames a second, 54 frames last 1.8
 * seconds.
 */
export const lottieDocument = (
  v: string,
  w: number,
  h: number,
  frames: number,
  layers: object[],
): LottieDocument => ({
  v,
  w,
  h,
  fr: 30,
  ip: 0,
  op: frames,
  assets: [],
  layers: layers.map((layer, index) => ({ ...layer, ind: index + 1 })),
});
