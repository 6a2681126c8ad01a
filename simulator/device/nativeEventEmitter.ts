import type { HostEventSource } from 'attendee-common/host';
import { NativeEventEmitter as WebEventEmitter } from 'react-native-web';

/** On a phone, the module that sends an event hears of each new listener; in a browser it would not. */
export class NativeEventEmitter extends WebEventEmitter {
  constructor(private readonly source?: HostEventSource) {
    super();
  }

  override addListener(...listener: Parameters<WebEventEmitter['addListener']>) {
    this.source?.addListener(listener[0]);
    return super.addListener(...listener);
  }
}
