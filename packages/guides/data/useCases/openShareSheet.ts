/*
 * Opens the system's share sheet and reports how it ended, without making the caller wait.
 */
import { shareSheet } from 'attendee-common';
import { GuidesLogger } from '../../telemetry/GuidesLogger';

export type OnShareResult = (
  id: string,
  title: string,
  result: { dismissedAction: boolean },
  action: string,
) => void;

export function openShareSheet(
  url: string,
  title: string,
  id: string,
  action: string,
  onResult?: OnShareResult,
) {
  // A rejection is logged only if it carries a value, and it never reaches onResult.
  shareSheet.open({ url, title, linkPreview: true }).then(
    ({ shared }) => onResult?.(id, title, { dismissedAction: !shared }, action),
    error => error && GuidesLogger.error(error),
  );
}
