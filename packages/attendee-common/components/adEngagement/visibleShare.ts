import type { Rect } from './measureInWindow';

/** The part of the frame's surface that lies inside the area, from 0 to 1. A frame without a surface shows nothing. */
export function visibleShare(frame: Rect, area: Rect): number {
  const width = overlap(frame.x, frame.width, area.x, area.width);
  const height = overlap(frame.y, frame.height, area.y, area.height);
  return width > 0 && height > 0 ? (width * height) / (frame.width * frame.height) : 0;
}

const overlap = (start: number, length: number, otherStart: number, otherLength: number) =>
  Math.min(start + length, otherStart + otherLength) - Math.max(start, otherStart);
