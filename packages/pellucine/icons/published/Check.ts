/*
 * Wraps the `check` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/check';
import { outlineIcon } from '../outlineIcon';

export const Check = outlineIcon(Drawing);
