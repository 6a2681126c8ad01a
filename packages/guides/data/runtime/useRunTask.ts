import { use } from 'react';
import { EffectReactContext } from './EffectReactContext';
import { type Execution, executeEffect } from './executeEffect';

/** For what a press starts: these runs go on after the screen has unmounted. */
export function useRunTask() {
  const layer = use(EffectReactContext);
  return <Value, Result>(execution: Execution<Value, Result>) => executeEffect(execution, layer);
}
