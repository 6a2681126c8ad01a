/*
 * Wraps the `x` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/x';
import { outlineIcon } from '../outlineIcon';

export const X = outlineIcon(Drawing);
