/*
 * Wraps the `ellipsis` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/ellipsis';
import { outlineIcon } from '../outlineIcon';

export const Ellipsis = outlineIcon(Drawing);
