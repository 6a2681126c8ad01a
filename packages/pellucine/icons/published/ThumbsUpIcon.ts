/*
 * Wraps the `thumbs-up` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/thumbs-up';
import { outlineIcon } from '../outlineIcon';

export const ThumbsUpIcon = outlineIcon(Drawing);
