import type { ComponentType } from 'react';
import { defaultLayer, EffectReactContext } from './EffectReactContext';

/** Called at app start. The context, and the effect runtime with it, must not be touched before the first render. */
export function WithLiveProvider<Props extends object>(Component: ComponentType<Props>) {
  function LiveProvider(props: Props) {
    return (
      <EffectReactContext value={defaultLayer}>
        <Component {...props} />
      </EffectReactContext>
    );
  }
  LiveProvider.displayName = `WithLiveProvider(${Component.displayName ?? Component.name})`;
  return LiveProvider;
}
