/*
 * Draws a tile with a symbol for a map app, looked up by the app's id. Ids without an entry, such
 * as those of Google Maps and Apple Maps, get the folded map.
 */
import { Center, createIcon, Icon, type IconComponent } from 'pellucine';

/** What the app does, on a tile: the makers' own logos are not ours to show. */
export const MapAppIcon = ({ id }: { id: string }) => (
  <Center w={32} h={32} rounded="$sm" backgroundColor="$bgLightSunken">
    <Icon as={drawings[id] ?? FoldedMap} size={22} color="$fgLightBase" />
  </Center>
);

/**
 * Paths are written for a grid of 24 by 24, so a new drawing must use the same coordinates.
 */
const drawn = (d: string) => createIcon({ viewBox: '0 0 24 24', d });

const FoldedMap = drawn('M3,6.2L8.4,4V17.8L3,20ZM9.6,4L14.4,6.2V20L9.6,17.8ZM15.6,6.2L21,4V17.8L15.6,20Z');
const Arrow = drawn('M12,2.5L19.5,20.5L12,17L4.5,20.5Z');
const Car = drawn(
  'M5,11L6.6,6.4A2,2 0 0,1 8.5,5H15.5A2,2 0 0,1 17.4,6.4L19,11A2,2 0 0,1 20.5,13V19H17.5V17H6.5V19H3.5V13A2,2 0 0,1 5,11Z' +
    'M7.1,11H16.9L15.7,7.3A0.8,0.8 0 0,0 15,6.8H9A0.8,0.8 0 0,0 8.3,7.3Z' +
    'M7,12.8A1.2,1.2 0 0,0 7,15.2A1.2,1.2 0 0,0 7,12.8ZM17,12.8A1.2,1.2 0 0,0 17,15.2A1.2,1.2 0 0,0 17,12.8Z',
);
const Bus = drawn(
  'M7,3H17A3,3 0 0,1 20,6V17A2,2 0 0,1 18,19V21H15.5V19H8.5V21H6V19A2,2 0 0,1 4,17V6A3,3 0 0,1 7,3Z' +
    'M6,6.5V12H18V6.5Z' +
    'M8,14.3A1.2,1.2 0 0,0 8,16.7A1.2,1.2 0 0,0 8,14.3ZM16,14.3A1.2,1.2 0 0,0 16,16.7A1.2,1.2 0 0,0 16,14.3Z',
);

/**
 * Keys must equal the ids that the app lists carry; a misspelt one quietly falls back to the map.
 */
const drawings: Record<string, IconComponent> = {
  waze: Arrow,
  citymapper: Bus,
  moovit: Bus,
  transit: Bus,
  fahrinfo: Bus,
  uber: Car,
  lyft: Car,
  bolt: Car,
  cabify: Car,
  freenow: Car,
  kapten: Car,
};
