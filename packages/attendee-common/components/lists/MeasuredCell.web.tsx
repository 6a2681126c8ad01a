import type { ComponentProps } from 'react';
import { RowCell } from './RowCell';

/** In a browser FlashList reads the size from the element itself, so the ref must be the view's. */
export function MeasuredCell({ ref, index, style, onLayout, children }: ComponentProps<typeof RowCell>) {
  return (
    <RowCell ref={ref} index={index} onLayout={onLayout} style={[style, { width: '100%' }]}>
      {children}
    </RowCell>
  );
}
