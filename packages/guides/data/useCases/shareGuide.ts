/*
 * Shares a guide: records the attempt, picks the link and opens the share sheet. The attempt is
 * tracked before the sheet opens, so it counts even if the user dismisses it; the outcome reaches
 * onResult under a separate action name.
 */
import { trackEvent } from '../../telemetry/analytics';
import { guideParams } from '../../telemetry/guideParams';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import type { Guide } from '../model/Guide';
import { type OnShareResult, openShareSheet } from './openShareSheet';

export function shareGuide(
  guide: Guide,
  pageArea: string,
  sharingHost: string,
  onResult: OnShareResult,
  useCanonicalUrl: boolean,
) {
  trackEvent({ action: HEAP_EVENTS.SHARE_GUIDE_ATTEMPT_CLICK, params: { ...guideParams(guide), pageArea } });
  const url = getShareUrl(guide, sharingHost, useCanonicalUrl);
  openShareSheet(url, guide.name, guide.guideId, HEAP_EVENTS.SHARE_GUIDE_CLICK, onResult);
}

/**
 * With the flag set, a share link is ignored even when it is the only one, and the built URL is
 * used instead.
 */
export function getShareUrl(guide: Guide, sharingHost: string, useCanonicalUrl: boolean): string {
  const urlOf = (type: string) => guide.urls?.find(link => link.type === type)?.url;
  const preferred = useCanonicalUrl ? undefined : urlOf('share');
  return preferred ?? urlOf('canonical') ?? fallbackUrl(guide, sharingHost);
}

/**
 * Each character outside a-z and 0-9 becomes its own hyphen, accented letters included: "Art &
 * Jazz" gives "art---jazz".
 */
function fallbackUrl({ name, guideId }: Guide, sharingHost: string) {
  const slug = name
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '-')
    .slice(0, 50);
  return `${sharingHost}/jubrels/${slug}-${encodeURIComponent(guideId)}`;
}
