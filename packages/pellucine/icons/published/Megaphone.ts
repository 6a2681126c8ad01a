/*
 * Wraps the `megaphone` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/megaphone';
import { outlineIcon } from '../outlineIcon';

export const Megaphone = outlineIcon(Drawing);
