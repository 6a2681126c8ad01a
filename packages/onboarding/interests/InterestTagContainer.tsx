/*
 * Lays out the catalogue as centred, wrapping tags and marks those that are in the selection. A
 * press hands the whole interest to the parent, which decides what it means.
 */
import { HStack } from 'pellucine';
import type { Interest } from '../data/Interest';
import { InterestTag } from './InterestTag';

interface InterestTagContainerProps {
  allInterests: readonly Interest[];
  selectedInterests: readonly Interest[];
  onInterestPress: (interest: Interest) => void;
}

export function InterestTagContainer({
  allInterests,
  selectedInterests,
  onInterestPress,
}: InterestTagContainerProps) {
  // Compared by id, so a selected interest needn't be the same object as the one in the catalogue.
  const selectedIds = new Set(selectedInterests.map(({ id }) => id));
  return (
    <HStack flexWrap="wrap" justifyContent="center" gap={8}>
      {allInterests.map(interest => (
        <InterestTag
          key={interest.id}
          tagId={interest.id}
          tagName={interest.name_localized}
          isSelected={selectedIds.has(interest.id)}
          onPress={() => onInterestPress(interest)}
        />
      ))}
    </HStack>
  );
}
