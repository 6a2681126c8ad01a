import { Text, VStack } from 'pellucine';
import type { ReactNode } from 'react';

interface Props {
  title: string;
  dateContent?: readonly string[];
  timeContent?: readonly string[];
  locationContent?: readonly string[];
  /** Where the content leads on. */
  link?: ReactNode;
  /** A picture has no use for links. */
  shouldHideInSharedImage: boolean;
}

/** A title with lines of text below it. */
export function TicketDetailCardSection({
  title,
  dateContent = [],
  timeContent = [],
  locationContent = [],
  link,
  shouldHideInSharedImage,
}: Props) {
  return (
    <VStack flex={1} alignItems="flex-start">
      <Text fontFamily="$medium" mb="$1">
        {title || NO_TITLE}
      </Text>
      {[...dateContent, ...timeContent, ...locationContent].map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines hold no state and may repeat
        <Text key={index} size="sm">
          {line}
        </Text>
      ))}
      {!shouldHideInSharedImage && link}
    </VStack>
  );
}

/** Keeps the lines level with those of the section beside it. */
const NO_TITLE = '\u00a0';
