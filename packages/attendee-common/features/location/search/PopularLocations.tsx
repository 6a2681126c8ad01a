/*
 * Lists the popular cities under a heading, one row each, and passes the whole city of the pressed
 * row to onPress, not just its id.
 */
import { Heading, VStack } from 'pellucine';
import { useT } from '../../../translations/useT';
import { POPULAR_CITIES } from '../places/popularCities';
import type { QVLocation } from '../QVLocation';
import { LocationRow } from './LocationRow';

export function PopularLocations({ onPress }: { onPress: (city: QVLocation) => void }) {
  const t = useT();
  return (
    <VStack>
      <Heading size="sm">{t('Popular locations')}</Heading>
      {POPULAR_CITIES.map(city => (
        <LocationRow key={city.place_id} label={city.name} onPress={() => onPress(city)} />
      ))}
    </VStack>
  );
}
