import { NativeEventEmitter, Platform } from 'react-native';
import { Listeners } from '../listeners/Listeners';
import type { HostEventName, HostEventPayload, HostEventSource, HostEvents } from './HostContract';
import { hostModules } from './hostModules';

/**
 * Fans one host event out to any number of subscribers, in the order in which they subscribed.
 * The one host listener is attached with the first subscription and stays for the life of the script side.
 */
export class HostEventSubscribers<Name extends HostEventName> {
  private readonly subscribers = new Listeners<HostEventPayload<Name>>();
  private attached = false;

  constructor(
    private readonly source: HostEvents[Name]['source'],
    private readonly eventName: Name,
    private readonly onAttach?: () => void,
  ) {}

  subscribe(subscriber: (payload: HostEventPayload<Name>) => void): () => void {
    this.attachOnce();
    return this.subscribers.subscribe(subscriber);
  }

  clear() {
    this.subscribers.clear();
  }

  private attachOnce() {
    const source: HostEventSource | undefined = hostModules[this.source];
    // An older host may lack the module. On Android its events may come all the same; iOS's emitter throws.
    if (this.attached || (!source && Platform.OS === 'ios')) return;
    this.attached = true;
    if (source) this.onAttach?.();
    const emitter = new NativeEventEmitter(source);
    emitter.addListener(this.eventName, payload =>
      this.subscribers.notify(payload as HostEventPayload<Name>),
    );
  }
}
