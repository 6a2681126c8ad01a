import { Actionsheet, ActionsheetBackdrop, ActionsheetContent } from 'pellucine';
import { useT } from '../../../translations/useT';
import { trackLocationPick } from '../locationAnalytics';
import type { QVLocation } from '../QVLocation';
import { PlaceSearch } from './PlaceSearch';

interface LocationSearchProps {
  isOpen: boolean;
  onClose: () => void;
  onChoose: (location: QVLocation) => void;
}

/** The search above the location reminder. Each opening starts with an empty text. */
export function LocationSearch({ isOpen, onClose, onChoose }: LocationSearchProps) {
  const t = useT();
  return (
    <Actionsheet isOpen={isOpen} onClose={onClose} snapPoints={[90]}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={t('Search for a location')} p="$0">
        <PlaceSearch
          placeholder={t('Try Los Angeles, California')}
          onClose={onClose}
          onPick={trackLocationPick}
          onChoose={onChoose}
        />
      </ActionsheetContent>
    </Actionsheet>
  );
}
