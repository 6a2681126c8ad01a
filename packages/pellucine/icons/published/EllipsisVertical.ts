/*
 * Wraps the `ellipsis-vertical` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/ellipsis-vertical';
import { outlineIcon } from '../outlineIcon';

export const EllipsisVertical = outlineIcon(Drawing);
