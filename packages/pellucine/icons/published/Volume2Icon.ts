/*
 * Wraps the `volume-2` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/volume-2';
import { outlineIcon } from '../outlineIcon';

export const Volume2Icon = outlineIcon(Drawing);
