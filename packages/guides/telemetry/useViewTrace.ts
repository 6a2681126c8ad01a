import { use, useEffect } from 'react';
import { EffectReactContext } from '../data/runtime/EffectReactContext';
import { runAsync } from '../data/runtime/runAsync';
import type { ViewTrace } from './traces';

/** Traces a view for as long as the component is mounted: `useViewTrace(traceGuideListView)`. */
export function useViewTrace(createTrace: () => ViewTrace) {
  const layer = use(EffectReactContext);
  useEffect(() => {
    const [resume, task] = createTrace();
    runAsync(task, layer);
    return resume;
  }, [createTrace, layer]);
}
