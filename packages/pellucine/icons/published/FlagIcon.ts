/*
 * Wraps the `flag` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/flag';
import { outlineIcon } from '../outlineIcon';

export const FlagIcon = outlineIcon(Drawing);
