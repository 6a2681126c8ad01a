import { Platform } from 'react-native';
import { HostEventSubscribers, hostModules } from '../../host';
import { asList, asTextOrDigits } from '../../outsideData/readers';

export interface FollowedOrganizersEvent {
  /** The complete list after the change. */
  ids: readonly string[];
  /** The container in which the change was made. */
  identifier?: string;
}

const EVENT = 'followedCreatorsEvent';

const changes = new HostEventSubscribers('FollowOrganizersBridge', EVENT, () => {
  // Android's host sends the event only after a call of `addListener`. React Native's emitter makes that call itself,
  // but only to a module that has `removeListeners`, too.
  const bridge = hostModules.FollowOrganizersBridge;
  const emitterCallsIt = typeof bridge.removeListeners === 'function';
  if (Platform.OS === 'android' && !emitterCallsIt) bridge.addListener(EVENT);
});

/** The organizers that the signed-in user follows. The host owns the list. */
export const FollowOrganizers = {
  async getFollowedOrganizers(): Promise<readonly string[]> {
    return idsOf(await hostModules.FollowOrganizersBridge.getFollowedOrganizers());
  },

  /** @param source names the place of the app where the user did it. */
  addFollowedOrganizer: (organizerId: string, source: string, identifier: string): Promise<unknown> =>
    hostModules.FollowOrganizersBridge.addFollowedOrganizer(organizerId, source, identifier),

  removeFollowedOrganizer: (organizerId: string, source: string, identifier: string): Promise<unknown> =>
    hostModules.FollowOrganizersBridge.removeFollowedOrganizer(organizerId, source, identifier),

  subscribe: (listener: (event: FollowedOrganizersEvent) => void): (() => void) =>
    changes.subscribe(event => listener({ identifier: event.identifier, ids: idsOf(event) })),
};

function idsOf(answer: { ids?: unknown } | null | undefined): readonly string[] {
  return asList(answer?.ids, asTextOrDigits) ?? [];
}
