/*
 * Hands FlashList's cell props to MeasuredCell, with estimatedHeight taken from the nearest
 * context, or 360 without one.
 */
import { type CellProps, MeasuredCell } from 'attendee-common';
import { use } from 'react';
import { EstimatedItemSizeContext } from './EstimatedItemSizeContext';

/** FlashList's row container on Android. */
export function VerticalListCell(props: CellProps) {
  return <MeasuredCell {...props} estimatedHeight={use(EstimatedItemSizeContext)} />;
}
