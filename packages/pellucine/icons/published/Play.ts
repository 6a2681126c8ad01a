/*
 * Wraps the `play` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/play';
import { outlineIcon } from '../outlineIcon';

export const Play = outlineIcon(Drawing);
