/*
 * Wraps the `volume-x` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/volume-x';
import { outlineIcon } from '../outlineIcon';

export const VolumeXIcon = outlineIcon(Drawing);
