/*
 * Cuts a text to two lines and puts a button below it that switches between the short and the full
 * form. The choice lives in this component, so it is lost when the text unmounts.
 */
import { useT } from 'attendee-common';
import { Pressable, Text, VStack } from 'pellucine';
import { useState } from 'react';

/** A small text of which two lines show until the user wants to read it all. */
export function TicketGeneralAttributesTextExpand({ title }: { title: string }) {
  const t = useT();
  const [isExpanded, setExpanded] = useState(false);
  // An undefined numberOfLines lifts the limit. The button is there for short texts too, as the
  // text is not measured.
  return (
    <VStack space="xs">
      <Text size="sm" numberOfLines={isExpanded ? undefined : 2}>
        {title}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        alignSelf="flex-start"
        hitSlop={10}
        onPress={() => setExpanded(!isExpanded)}
      >
        <Text size="sm" fontFamily="$medium">
          {isExpanded
            ? t('View less', { _context: 'Button text to collapse content' })
            : t('View more', { _context: 'Button text to expand content' })}
        </Text>
      </Pressable>
    </VStack>
  );
}
