/*
 * Draws one interest as a small toggle: solid black when selected, outlined on white otherwise. It
 * keeps no state of its own, so a press changes its look only once the parent passes a new
 * isSelected.
 */
import { useLineLimit } from 'attendee-common';
import { Button, ButtonText, Text } from 'pellucine';
import { getInterestTagEmoji } from './getInterestTagEmoji';

interface InterestTagProps {
  tagId: string;
  tagName: string;
  isSelected: boolean;
  onPress: () => void;
}

export function InterestTag({ tagId, tagName, isSelected, onPress }: InterestTagProps) {
  // Undefined for an id without an emoji, and then the name stands alone.
  const emoji = getInterestTagEmoji(tagId);
  return (
    <Button
      size="sm"
      maxWidth="$full"
      variant={isSelected ? 'solid' : 'outline'}
      bg={isSelected ? '$black' : '$white'}
      accessibilityLabel={tagName}
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
    >
      <ButtonText flexShrink={1} numberOfLines={useLineLimit(1)}>
        {tagName}
        {emoji && <Text size="xs">{` ${emoji}`}</Text>}
      </ButtonText>
    </Button>
  );
}
