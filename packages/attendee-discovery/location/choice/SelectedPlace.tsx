/*
 * Names the selected place in a checked row that can't be pressed and that a screen reader
 * announces as one element.
 */
import { LocationType } from 'attendee-common';
import { type IconComponent, icons, PellucineIcon } from 'pellucine';
import { Text, View } from 'react-native';
import { useLocation } from '../LocationProvider';
import { isPhonesPlace } from '../model/searchCenter';
import { rowStyles } from './rowStyles';

/** A GPS place has no such row: the current-location control names it. */
export function SelectedPlace({ icon }: { icon: IconComponent }) {
  const { location } = useLocation();
  // Nothing is shown before a location is set, nor for one of unknown type, so no check mark
  // stands beside a place that nobody can name.
  if (!location || isPhonesPlace(location) || location.location_type === LocationType.unknown) return null;
  return (
    <View accessible accessibilityState={{ selected: true }} testID="selected-location" style={rowStyles.row}>
      <PellucineIcon as={icon} size="md" aria-hidden />
      <Text style={[rowStyles.text, rowStyles.bold]}>{location.name}</Text>
      <PellucineIcon as={icons.custom.SymbolCheckmark} size="md" aria-hidden />
    </View>
  );
}
