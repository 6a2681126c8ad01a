/*
 * Shows a text whole if it is short, and otherwise a cut version with a button that switches
 * between both.
 */
import { useT } from 'attendee-common';
import { Pressable, Text } from 'pellucine';
import { useState } from 'react';

/** Why the organizer declined; a long message shows its beginning until the user wants to read it all. */
export function DeclineMessage({ message }: { message: string }) {
  const t = useT();
  const [isExpanded, setExpanded] = useState(false);
  // A text of exactly 120 characters is shown whole, without a button; one of 121 loses its last
  // character until it is expanded.
  if (message.length <= SHOWN_AT_FIRST) return <Text size="sm">{message}</Text>;
  return (
    <>
      <Text size="sm">{isExpanded ? message : message.slice(0, SHOWN_AT_FIRST)}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        alignSelf="flex-start"
        hitSlop={12}
        onPress={() => setExpanded(!isExpanded)}
      >
        <Text size="sm" underline color="#324EFC">
          {isExpanded
            ? t('Hide more', { _context: 'Text for hide more' })
            : t('Show more', { _context: 'Text for show more' })}
        </Text>
      </Pressable>
    </>
  );
}

/**
 * Serves both as the limit for a whole text and as the length of the cut one.
 */
const SHOWN_AT_FIRST = 120;
