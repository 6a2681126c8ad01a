import { useSyncExternalStore } from 'react';
import { onUserReturn } from '../device/userReturn';
import { phoneTimeZone } from './deviceValues';

/**
 * The phone's time zone, also after a flight in which the app stayed open. As the `key` of what writes times on the
 * phone's clock, it has them written anew: the React Compiler keeps them as long as the props are the same.
 */
export const usePhoneTimeZone = (): string => useSyncExternalStore(onUserReturn, phoneTimeZone);
