/*
 * Wraps the `thumbs-down` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/thumbs-down';
import { outlineIcon } from '../outlineIcon';

export const ThumbsDownIcon = outlineIcon(Drawing);
