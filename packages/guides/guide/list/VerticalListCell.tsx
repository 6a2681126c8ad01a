/*
 * Wraps list cells so that each has a plausible height before it is measured.
 */
import { type CellProps, MeasuredCell } from 'attendee-common';

export function VerticalListCell(props: CellProps) {
  return (
    <MeasuredCell {...props} isNeverEmpty estimatedHeight={estimatedCellHeightBeforeLayout(props.index)} />
  );
}

/**
 * Relies on the row order header, owner, events; a missing index counts as an event, 110.
 */
export function estimatedCellHeightBeforeLayout(index?: number): number {
  if (index === 0) return ESTIMATED_HEIGHT.header;
  return index === 1 ? ESTIMATED_HEIGHT.owner : ESTIMATED_HEIGHT.event;
}

export const ESTIMATED_HEIGHT = { header: 430, owner: 120, event: 110 };
