import { useRegisterScreenTTI as useFirstFrameTrace } from 'attendee-common';
import { useEffect, useRef } from 'react';
import { telemetry } from './telemetry';

export type NetworkTraceLabel =
  'GetOriginalOrder' | 'GetTransferrableEvents' | 'GetNewItems' | 'StartTransfer';

export const { beginRequest } = telemetry;

/** Times a screen from its first focus to the next frame. */
export function useRegisterScreenTTI(label: 'ProcessSelection' | 'EventSelection' | 'ReviewChanges') {
  useFirstFrameTrace(telemetry.ttiTrace(label));
}

/** Times a screen from its mount until its first load has ended, with data or with an error. */
export function useLoadingScreenTTI(label: 'OriginalItemSelection' | 'NewItemSelection', hasLoaded: boolean) {
  const hasStopped = useRef(false);

  useEffect(() => {
    telemetry.startTrace(telemetry.ttiTrace(label));
  }, [label]);

  useEffect(() => {
    if (!hasLoaded || hasStopped.current) return;
    hasStopped.current = true;
    telemetry.stopTrace(telemetry.ttiTrace(label));
  }, [label, hasLoaded]);
}
