import { useSyncExternalStore } from 'react';
import { onUserReturn } from '../device/userReturn';
import { toDay } from './instants';

/** The phone's day as "2026-06-14", also after a night in which the screen stayed open. */
export const useToday = (): string => useSyncExternalStore(onUserReturn, currentDay);

const currentDay = () => toDay(new Date());
