/*
 * Wraps the `circle-alert` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/circle-alert';
import { outlineIcon } from '../outlineIcon';

export const AlertCircleIcon = outlineIcon(Drawing);
