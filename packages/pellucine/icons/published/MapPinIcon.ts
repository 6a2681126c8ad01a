/*
 * Wraps the `map-pin` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/map-pin';
import { outlineIcon } from '../outlineIcon';

export const MapPinIcon = outlineIcon(Drawing);
