import { Actionsheet, ActionsheetBackdrop, ActionsheetContent } from 'pellucine';
import { useStableCallback } from '../../../navigation/useStableCallback';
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
  // The content stays mounted while the sheet slides out, and a lookup may end in that time.
  const chooseWhileOpen = useStableCallback((location: QVLocation) => {
    if (isOpen) onChoose(location);
  });
  return (
    <Actionsheet isOpen={isOpen} onClose={onClose} snapPoints={[90]}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={t('Search for a location')} p="$0">
        <PlaceSearch
          placeholder={t('Try Los Angeles, California')}
          onPick={isOpen ? trackLocationPick : undefined}
          onChoose={chooseWhileOpen}
        />
      </ActionsheetContent>
    </Actionsheet>
  );
}
