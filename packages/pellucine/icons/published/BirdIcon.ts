/*
 * Wraps the `bird` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/bird';
import { outlineIcon } from '../outlineIcon';

export const BirdIcon = outlineIcon(Drawing);
