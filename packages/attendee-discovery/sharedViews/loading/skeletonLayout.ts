/*
 * Computes the placeholder shapes and the total height from the screen state and the width alone.
 * Each section starts from the end that the one above returns, so changing a height there moves
 * everything below it and the total.
 */
import { HomeScreenState } from '../../home/HomeScreenState';

interface SkeletonRect {
  x: number;
  y: number;
  width: number;
  height: number;
  rx: number;
}

interface SkeletonLayout {
  rects: SkeletonRect[];
  circle?: { cx: number; cy: number; r: number };
  height: number;
}

const TOP = 14;
const BOTTOM = 10;

export function skeletonLayout(
  screenState: HomeScreenState,
  singleEventLoading: boolean,
  width: number,
): SkeletonLayout {
  if (singleEventLoading || screenState === HomeScreenState.searchResults) {
    const { rects, end } = largeCards(singleEventLoading ? 1 : 12, width);
    return { rects, height: end + BOTTOM };
  }
  const large = largeCards(3, width);
  const divider = { x: 0, y: large.end, width, height: 1, rx: 10 };
  const small = smallCardSection(large.end + 9, width);
  return {
    rects: [...large.rects, divider, ...small.rects],
    circle: small.circle,
    height: small.end + BOTTOM,
  };
}

/**
 * Each top counts from the image's lower edge, and share is a part of the full width. The last
 * line ends at 104, which leaves 32 of the 136 points between two images.
 */
const LARGE_CARD_LINES = [
  { top: 8, height: 20, share: 1 },
  { top: 36, height: 20, share: 0.7 },
  { top: 64, height: 16, share: 0.6 },
  { top: 88, height: 16, share: 0.3 },
];

function largeCards(count: number, width: number) {
  const imageHeight = width / 2;
  const topOf = (card: number) => TOP + 8 + card * (imageHeight + 136);
  const rects = Array.from({ length: count }, (_, card) => topOf(card)).flatMap(y => [
    { x: 0, y, width, height: imageHeight, rx: 8 },
    ...LARGE_CARD_LINES.map(({ top, height, share }) => ({
      x: 0,
      y: y + imageHeight + top,
      width: width * share,
      height,
      rx: 4,
    })),
  ]);
  // The end is where the next card would start, gap included: at width 358, three cards end at 22
  // + 3 * 315 = 967.
  return { rects, end: topOf(count) };
}

const SMALL_CARDS = 5;
/** A small card's image with the gap after it, across and down. */
const SMALL_CARD_STEP = 112;
const SMALL_CARD_LINE_SHARES = [1, 1, 0.7, 0.4];

/**
 * The four lines fill the image's height exactly, as the last one ends at 3 * 26 + 18 = 96.
 */
function smallCardSection(start: number, width: number) {
  const topOf = (card: number) => start + 47 + card * SMALL_CARD_STEP;
  const cards = Array.from({ length: SMALL_CARDS }, (_, card) => topOf(card)).flatMap(y => [
    { x: 0, y, width: 96, height: 96, rx: 6 },
    ...SMALL_CARD_LINE_SHARES.map((share, line) => ({
      x: SMALL_CARD_STEP,
      y: y + 26 * line,
      width: (width - SMALL_CARD_STEP) * share,
      height: 18,
      rx: 6,
    })),
  ]);
  return {
    rects: [{ x: 0, y: start + 8, width: width * 0.8, height: 23, rx: 8 }, ...cards],
    circle: { cx: width - 20, cy: start + 20, r: 16 },
    end: topOf(SMALL_CARDS) + 8,
  };
}
