import { NativeEventEmitter, type NativeModule } from 'react-native';
import type { HostEventName, HostEventPayload, HostEvents } from './HostContract';
import { hostModules } from './hostModules';

/**
 * Fans one host event out to any number of subscribers, in the order in which they subscribed.
 * The one host listener is attached with the first subscription and stays for the life of the script side.
 */
export class HostEventSubscribers<Name extends HostEventName> {
  private readonly subscribers = new Map<number, (payload: HostEventPayload<Name>) => void>();
  private nextKey = 0;
  private attached = false;

  constructor(
    private readonly source: HostEvents[Name]['source'],
    private readonly eventName: Name,
    private readonly onAttach?: () => void,
  ) {}

  subscribe(subscriber: (payload: HostEventPayload<Name>) => void): () => void {
    this.attachOnce();
    const key = this.nextKey++;
    this.subscribers.set(key, subscriber);
    return () => {
      this.subscribers.delete(key);
    };
  }

  clear() {
    this.subscribers.clear();
    this.nextKey = 0;
  }

  private attachOnce() {
    if (this.attached) return;
    this.attached = true;
    this.onAttach?.();
    const emitter = new NativeEventEmitter(hostModules[this.source] as unknown as NativeModule);
    emitter.addListener(this.eventName, payload => {
      // One subscriber may remove another, who then must not hear of it any more.
      for (const [key, subscriber] of [...this.subscribers])
        if (this.subscribers.has(key)) subscriber(payload);
    });
  }
}
