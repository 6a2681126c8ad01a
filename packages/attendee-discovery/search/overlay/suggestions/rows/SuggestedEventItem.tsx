import type { AutocompleteEvent } from '../../../../data/suggestions/readAutocompleteResponse';
import { getMinimalAutocompleteProps } from '../../../../events/cards/getMinimalAutocompleteProps';
import { AutocompleteItemType } from './AutocompleteItemType';
import { SharedAutocompleteItem } from './SharedAutocompleteItem';

interface Props {
  event: AutocompleteEvent;
  onSelect: (event: AutocompleteEvent) => void;
}

/** A component of its own, so that the date is formatted once and not on every keystroke. */
export function SuggestedEventItem({ event, onSelect }: Props) {
  return (
    <SharedAutocompleteItem
      type={AutocompleteItemType.EVENT}
      {...getMinimalAutocompleteProps(event, onSelect)}
    />
  );
}
