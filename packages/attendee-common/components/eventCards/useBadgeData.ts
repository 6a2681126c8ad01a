import { useMemo } from 'react';
import { useT } from '../../translations/useT';
import type { BadgeType } from '../badges/BadgeType';
import { convertBadgeData } from '../badges/convertBadgeData';

/** The chip of a card, in the language of the screen. */
export function useBadgeData(badge: BadgeType | undefined) {
  const t = useT();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the chip takes the texts of the moment, which change with `t`
  return useMemo(() => badge && convertBadgeData(badge), [badge, t]);
}
