const MOST_DOTS = 7;

/** The pages that get a dot: at most seven, around the current one. */
export function getDotWindow(totalDots: number, currentIndex: number) {
  const start = Math.max(0, Math.min(currentIndex - 3, totalDots - MOST_DOTS));
  const end = Math.min(totalDots, start + MOST_DOTS);
  return {
    pages: Array.from({ length: end - start }, (_, index) => start + index),
    hasMoreBefore: start > 0,
    hasMoreAfter: end < totalDots,
  };
}
