/*
 * Fetches the neighborhoods of the selected location and offers the first few as rows under a
 * header. Each new location starts another fetch, and only the answer to the latest one is stored.
 * A press turns the neighborhood into a place with a name and an id, which the parent selects like
 * any other choice.
 */
import { LocationType, type QVLocation, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import { fetchNeighborhoodsData } from '../../data/aggregations/fetchNeighborhoodsData';
import { useLocation } from '../LocationProvider';
import { PlaceRow } from './PlaceRow';
import { rowStyles } from './rowStyles';

const MAX_NEIGHBORHOODS = 4;

/** The selected location's neighbourhoods with the most events. */
export function SuggestedNeighborhoods({ onPress }: { onPress: (place: QVLocation) => void }) {
  const t = useT();
  const { location } = useLocation();
  const [neighborhoods, setNeighborhoods] = useState<NeighborhoodItem[]>([]);

  useEffect(() => {
    // The stored neighborhoods stay when the location is cleared, but the check before the markup
    // hides them.
    if (!location) return;
    let isCurrent = true;
    // Entries without an id are dropped before the cut, so they don't use up places: of six
    // neighborhoods with two unusable ones, the other four are all shown.
    fetchNeighborhoodsData(location).then(all => {
      // Without a place id the choice would search everywhere.
      if (isCurrent) setNeighborhoods(all.filter(getPlaceId).slice(0, MAX_NEIGHBORHOODS));
    });
    // Without this, a slow answer for the former location could replace the neighborhoods of the
    // new one.
    return () => {
      isCurrent = false;
    };
  }, [location]);

  // The header goes together with the rows, so it never stands above an empty section.
  if (!location || neighborhoods.length === 0) return null;
  return (
    <>
      <Text accessibilityRole="header" style={rowStyles.header}>
        {t('Suggested neighborhoods', { _context: 'Suggested neighborhoods section' })}
      </Text>
      {neighborhoods.map((neighborhood, index) => (
        <SuggestedNeighborhoodItem
          key={neighborhood.key}
          index={index}
          neighborhood={neighborhood}
          onPressSuggestedNeighborhood={onPress}
        />
      ))}
    </>
  );
}

interface ItemProps {
  index: number;
  neighborhood: NeighborhoodItem;
  onPressSuggestedNeighborhood: (place: QVLocation) => void;
}

function SuggestedNeighborhoodItem({ index, neighborhood, onPressSuggestedNeighborhood }: ItemProps) {
  // The id is present here because the list was filtered by the same getPlaceId: "kind/abc" gives
  // "abc", while a key without a slash gives undefined and never gets this far.
  const place = {
    name: neighborhood.display_name,
    location_type: LocationType.google_place_selection,
    place_id: getPlaceId(neighborhood),
  };
  return (
    <PlaceRow
      testID={`suggested-neighborhood-button-${index}`}
      onPress={() => onPressSuggestedNeighborhood(place)}
    >
      {place.name}
    </PlaceRow>
  );
}

/** A key is a kind of place and its id, joined by "/". */
const getPlaceId = ({ key }: NeighborhoodItem) => key.split('/')[1];
