import { withQuery } from 'attendee-common';
import type { GuideView } from '../guide/GuideView';

/** The host opens the guides root for this path. */
export const guideLink = (guideId: string, initialView?: GuideView) =>
  withQuery('/guides/guide', { id: guideId, initial_view: initialView });
