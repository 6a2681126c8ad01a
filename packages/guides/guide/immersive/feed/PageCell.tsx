/*
 * Hands the page height from the context to MeasuredCell as its estimated height.
 */
import { type CellProps, MeasuredCell } from 'attendee-common';
import { createContext, use } from 'react';

export const PageHeightContext = createContext(0);

export function PageCell(props: CellProps) {
  return <MeasuredCell {...props} estimatedHeight={use(PageHeightContext)} />;
}
