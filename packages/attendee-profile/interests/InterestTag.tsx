/*
 * Turns a press on a subcategory into one request that adds or removes it, after recording the
 * choice for analytics. It holds no selection of its own: the pill follows isSelected, which the
 * parent derives from the user's interests.
 */
import { useAddUserInterests, useRemoveUserInterests } from '../data/interests/useChangeUserInterests';
import { SUBCATEGORY_PREFIX } from '../data/interests/userInterests';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';
import { InterestPill } from './InterestPill';

interface Props {
  tagName: string;
  /** The subcategory's id. */
  tagId: string;
  isSelected: boolean;
}

/** Saves each press at once. */
export function InterestTag({ tagName, tagId, isSelected }: Props) {
  // Saved interests carry a prefix before the subcategory's id: in the tests, Folk is saved as
  // QuorviaSubCategory/3007.
  const interest = { id: `${SUBCATEGORY_PREFIX}/${tagId}`, name: tagName };
  const { mutate: add } = useAddUserInterests(interest.id);
  const { mutate: remove } = useRemoveUserInterests(interest.id);

  function toggle() {
    trackEvent({
      action: HEAP_EVENTS.INTERESTS_SAVE_CLICK,
      params: isSelected ? { interests_deselected: tagName } : { interests_selected: tagName },
    });
    if (isSelected) remove(interest);
    else add(interest);
  }

  return (
    <InterestPill
      size="md"
      name={tagName}
      isOutlined={isSelected}
      accessibilityState={{ selected: isSelected }}
      onPress={toggle}
    />
  );
}
