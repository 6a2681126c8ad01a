/*
 * Puts the provider's total into a translated phrase for a past or an upcoming event, with the
 * plural form chosen by the count. The summary also calls friendsCount for its accessibility
 * label, so the count is still announced where the visible label is disabled.
 */
import { Text } from 'pellucine';
import { type ScreenText, useT } from '../../translations/useT';
import { useEventFriendsContext } from './EventFriendsProvider';

export function TotalFriendsLabel({ isPastEvent }: { isPastEvent: boolean }) {
  const t = useT();
  const { total } = useEventFriendsContext();
  return (
    <Text size="sm" isTruncated flexShrink={1} ml="$1.5">
      {friendsCount(t, total, isPastEvent)}
    </Text>
  );
}

/** "3 friends going" */
export const friendsCount = (t: ScreenText, count: number, isPastEvent: boolean): string =>
  isPastEvent
    ? t('{count, plural, one {# friend went} other {# friends went}}', {
        count,
        _context: 'Amount of friends attending a past event.',
      })
    : t('{count, plural, one {# friend going} other {# friends going}}', {
        count,
        _context: 'Amount of friends attending an upcoming event.',
      });
