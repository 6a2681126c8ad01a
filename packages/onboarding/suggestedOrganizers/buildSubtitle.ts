/*
 * Builds the line under an organizer's name from the follower count and the category, leaving out
 * what is unknown.
 */
import { t, USER_CURRENT_LOCALE } from 'attendee-common';
import type { SuggestedOrganizerEntry } from '../data/fetchSuggestedOrganizers';

/** Such as "1.5K followers • Music", with what is known. */
export function buildSubtitle(
  { organizer }: SuggestedOrganizerEntry,
  categoryName: string | undefined,
): string | undefined {
  const parts = [formatFollowersCount(organizer.num_followers), categoryName].filter(Boolean);
  return parts.length > 0 ? parts.join(' • ') : undefined;
}

function formatFollowersCount(followers: string | undefined): string | undefined {
  // An empty text would convert to 0, so it is turned into NaN and counts as unknown; the text "0"
  // remains a real count.
  const value = Number(followers || Number.NaN);
  if (!Number.isFinite(value) || value < 0) return undefined;
  if (value < 1000) return t('{count} followers', { count: value.toLocaleString(USER_CURRENT_LOCALE) });
  const [unit, suffix] = value < 1_000_000 ? [1000, 'K'] : [1_000_000, 'M'];
  const tenths = Math.round((value * 10) / unit);
  // 1250 gives 13 tenths and so 1.3K. From 100 units on the decimal is dropped: 123400000 becomes
  // 123M.
  const count = value < 100 * unit ? (tenths / 10).toFixed(1) : Math.round(value / unit).toFixed(0);
  return t('{count}{suffix} followers', { count, suffix });
}
