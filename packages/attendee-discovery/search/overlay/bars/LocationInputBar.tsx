import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import { useState } from 'react';
import { giveUpChoiceInList } from '../../../location/beginLocationChoice';
import { useLocation } from '../../../location/LocationProvider';
import { isPhonesPlace } from '../../../location/model/searchCenter';
import { ClosedInputBar, OpenInputBar } from './InputBar';
import { useAfterPause } from './useAfterPause';

interface Props {
  /** The field is open. */
  isSearchPressed: boolean;
  onLocationSearchButtonTap: () => void;
  /** Shows until the user types. */
  initialSearchText: string;
}

const TYPING_PAUSE = 500;

/** The location field. The location context receives its text when the user pauses. */
export function LocationInputBar({ isSearchPressed, onLocationSearchButtonTap, initialSearchText }: Props) {
  const t = useT();
  const { location, setLocationInput } = useLocation();
  const [typedText, setText] = useState<string>();
  // The place's name can change while the field is open, but never what the user types.
  const [placeName, setPlaceName] = useState(initialSearchText);
  if (typedText === undefined && placeName !== initialSearchText) setPlaceName(initialSearchText);
  const handOver = useAfterPause(setLocationInput, TYPING_PAUSE);

  function edit(newText: string) {
    giveUpChoiceInList();
    setText(newText);
    handOver.schedule(newText);
  }

  function clear() {
    giveUpChoiceInList();
    setText('');
    handOver.cancel();
    setLocationInput('');
  }

  if (!isSearchPressed) {
    const place = isPhonesPlace(location) ? t('Current Location') : location?.name || t('Online Events');
    return (
      <ClosedInputBar
        icon={icons.custom.MapPinDot}
        text={place}
        accessibilityLabel={`${t('Location')}, ${place}`}
        onPress={onLocationSearchButtonTap}
      />
    );
  }
  return (
    <OpenInputBar
      // Another field, so that its name is selected, too.
      key={placeName}
      icon={icons.custom.MapPinDotFilled}
      value={typedText ?? placeName}
      placeholder={t('Search for a city...')}
      // Typing replaces the place's name.
      selectTextOnFocus
      onChangeText={edit}
      clearLabel={t('Clear location')}
      onClear={clear}
    />
  );
}
