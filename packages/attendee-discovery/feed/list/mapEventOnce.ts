import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { mapEvent } from '../../events/model/mapEvent';

const mapped = new WeakMap<DestinationEvent, DiscoveryEvent>();

/** Maps an event for its card and remembers the result. The card adds the current bookmark. */
export function mapEventOnce(event: DestinationEvent): DiscoveryEvent {
  const result = mapped.get(event) ?? mapEvent(event, false);
  mapped.set(event, result);
  return result;
}
