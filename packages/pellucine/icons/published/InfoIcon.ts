/*
 * Wraps the `info` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/info';
import { outlineIcon } from '../outlineIcon';

export const InfoIcon = outlineIcon(Drawing);
