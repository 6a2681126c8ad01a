/*
 * Shows up to three figures of an organizer in a row, with a divider between neighbours. The two
 * counts go through `toStatString`, which gives undefined below 10, while the hosting time is
 * shown as it comes.
 */
import { useT } from 'attendee-common';
import { Divider, HStack, Text, VStack } from 'pellucine';
import { Fragment } from 'react';
import { toStatString } from './toStatString';

interface Props {
  numFollowers?: number | null;
  numEvents?: number | null;
  hostingTime?: string | null;
}

/** At a larger text size, three figures don't fit beside each other on a small phone. */
const MAX_SCALE = 1.4;

/** What is known of the organizer in figures. Small ones are left out. */
export function OrganizerProfileStats({ numFollowers, numEvents, hostingTime }: Props) {
  const t = useT();
  // Filtering comes before the layout, so that `index` counts only what is shown. With 57
  // followers, 9 events and no hosting time, one entry is left at index 0, and no divider is
  // drawn.
  const stats = [
    { label: t('Followers'), value: toStatString(numFollowers) },
    { label: t('Events'), value: toStatString(numEvents) },
    { label: t('Hosting'), value: hostingTime },
  ].filter(({ value }) => value);
  return (
    <HStack justifyContent="center" gap="$4" maxWidth="100%">
      {stats.map(({ label, value }, index) => (
        <Fragment key={label}>
          {index > 0 && <Divider orientation="vertical" h="auto" />}
          <OrganizerProfileStat label={label} value={value} />
        </Fragment>
      ))}
    </HStack>
  );
}

/**
 * `accessible` joins the label and its value into one stop for screen readers. Each takes a single
 * line and may shrink, so a long value is cut instead of pushing its neighbours out.
 */
function OrganizerProfileStat({ label, value }: { label: string; value?: string | null }) {
  return (
    <VStack accessible alignItems="center" flexShrink={1}>
      <Text size="sm" opacity={0.7} numberOfLines={1} maxFontSizeMultiplier={MAX_SCALE}>
        {label}
      </Text>
      <Text
        size="lg"
        lineHeight={20}
        fontFamily="$medium"
        $android-fontFamily="$bold"
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_SCALE}
      >
        {value}
      </Text>
    </VStack>
  );
}
