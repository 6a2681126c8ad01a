/*
 * Wraps the `trash` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/trash';
import { outlineIcon } from '../outlineIcon';

export const TrashIcon = outlineIcon(Drawing);
