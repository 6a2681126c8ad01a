import type { ShareContent } from 'attendee-common';
import { buildTicketShareFilename } from './buildTicketShareFilename';

/** The captured picture as a base64 text, or the path of a temporary file. */
type CaptureResult = 'base64' | 'tmpfile';

/** The share sheet of iOS 16 takes pictures only as files. */
export function getTicketShareCaptureResultType(platform: string, version: number | string): CaptureResult {
  const major = typeof version === 'number' ? version : Number.parseInt(version.split('.')[0] ?? '', 10);
  return platform === 'ios' && major === 16 ? 'tmpfile' : 'base64';
}

/** What the share sheet is given of a captured ticket. */
export const buildTicketImageShareOptions = (
  picture: string,
  kind: CaptureResult,
  eventTitle?: string,
): ShareContent => ({
  title: 'Share via',
  url: kind === 'tmpfile' ? ensureFileUrl(picture) : `data:image/png;base64,${picture}`,
  filename: buildTicketShareFilename(eventTitle).filename,
});

export const ensureFileUrl = (path: string) => (path.startsWith('file://') ? path : `file://${path}`);
