/*
 * Wraps the `bell` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/bell';
import { outlineIcon } from '../outlineIcon';

export const Bell = outlineIcon(Drawing);
