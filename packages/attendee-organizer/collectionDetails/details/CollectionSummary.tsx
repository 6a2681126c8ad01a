/*
 * Shows a collection's summary cut to three lines, with a button that opens and closes it, or
 * nothing at all, not even the divider, without a summary.
 */
import { Spacer, useT } from 'attendee-common';
import { Divider, Pressable, Text, VStack } from 'pellucine';
import { useState } from 'react';

export function CollectionSummary({ summary }: { summary?: string }) {
  const t = useT();
  // Comes before the early return, as hooks have to run in the same order at each render.
  const [isExpanded, setIsExpanded] = useState(false);
  if (!summary) return null;
  // Names what the next press does, for the eye and the screen reader alike.
  const toggleText = isExpanded ? t('View less') : t('View more');
  return (
    <>
      <Divider />
      <VStack p="$4" alignItems="flex-start">
        <Text numberOfLines={isExpanded ? undefined : 3}>{summary}</Text>
        <Spacer height={1} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={toggleText}
          accessibilityHint={t('Toggle the visibility of the collection summary')}
          hitSlop={13}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Text bold color="$textLink">
            {toggleText}
          </Text>
        </Pressable>
      </VStack>
    </>
  );
}
