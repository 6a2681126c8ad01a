/*
 * Wraps the `search` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/search';
import { outlineIcon } from '../outlineIcon';

export const Search = outlineIcon(Drawing);
