/*
 * Wraps the `heart` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/heart';
import { outlineIcon } from '../outlineIcon';

export const Heart = outlineIcon(Drawing);
