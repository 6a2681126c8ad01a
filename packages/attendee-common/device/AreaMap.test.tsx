/*
 * Renders the map and plays a region change that has come to rest, after a touch in some cases,
 * then compares what reached `onMove`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import MapView from 'react-native-maps';
import { AreaMap } from './AreaMap';

const center = { latitude: 40.7, longitude: -74 };

// The region spans 1.8 degrees of latitude, so a move must exceed 1.8 * 0.02 = 0.036. 40.71 is
// only 0.01 away and is dropped; 41 is 0.3 away and counts. Latitude 0 is far off, so in the first
// case only the lack of a touch or gesture stops it.
it.each([
  { name: 'the first layout', touched: false, isGesture: false, latitude: 0, moves: [] },
  { name: 'a zoom that rounds the centre', touched: true, isGesture: false, latitude: 40.71, moves: [] },
  { name: 'a drag on Apple Maps', touched: true, isGesture: false, latitude: 41, moves: [41] },
  { name: 'a drag on Google Maps', touched: false, isGesture: true, latitude: 41, moves: [41] },
])("reports only the user's moves: $name", ({ touched, isGesture, latitude, moves }) => {
  const onMove = jest.fn();
  render(<AreaMap testID="map" center={center} radiusKm={80} onMove={onMove} />);
  if (touched) fireEvent(screen.getByTestId('map'), 'touchStart');
  const region = { latitude, longitude: -74, latitudeDelta: 1.8, longitudeDelta: 3 };
  fireEvent(screen.UNSAFE_getByType(MapView), 'regionChangeComplete', region, { isGesture });
  expect(onMove.mock.calls).toEqual(moves.map(moved => [{ latitude: moved, longitude: -74 }]));
});
