/*
 * Wraps the `chevron-left` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/chevron-left';
import { outlineIcon } from '../outlineIcon';

export const ChevronLeft = outlineIcon(Drawing);
