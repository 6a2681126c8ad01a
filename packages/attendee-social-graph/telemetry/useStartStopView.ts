import { useViewTracing, type ViewInfo } from 'attendee-common';
import { useState } from 'react';

/** Runs the view of the first render while the page has focus. */
export function useStartStopView({ viewInfo }: { viewInfo: ViewInfo }) {
  const [firstViewInfo] = useState(viewInfo);
  useViewTracing(firstViewInfo);
}
