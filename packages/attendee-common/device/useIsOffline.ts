/*
 * The snapshot is a boolean, so a component renders again only when it flips.
 */
import { useSyncExternalStore } from 'react';
import { network } from './network';
import { isOffline } from './onNetworkReturn';

export const useIsOffline = (): boolean => useSyncExternalStore(network.subscribe, isOffline);
