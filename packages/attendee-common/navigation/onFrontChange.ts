import { FOCUS_EVENT_TYPE } from '../host';
import { NativeNavigation } from './NativeNavigation';

/** Calls the listener when a container comes to the front, whatever it holds. */
export function onFrontChange(listener: () => void): () => void {
  let front: string | undefined;
  return NativeNavigation.subscribe(event => {
    if (event.type !== FOCUS_EVENT_TYPE) return;
    // The host repeats its event for each new subscriber, and says nothing of its own screens that cover a container.
    if (event.hasFocus && event.identifier !== front) {
      front = event.identifier;
      listener();
    } else if (!event.hasFocus && event.identifier === front) {
      front = undefined;
    }
  });
}
