/*
 * Wraps the `chevron-right` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/chevron-right';
import { outlineIcon } from '../outlineIcon';

export const ChevronRight = outlineIcon(Drawing);
