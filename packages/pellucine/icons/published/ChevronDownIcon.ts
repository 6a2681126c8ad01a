/*
 * Wraps the `chevron-down` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/chevron-down';
import { outlineIcon } from '../outlineIcon';

export const ChevronDownIcon = outlineIcon(Drawing);
