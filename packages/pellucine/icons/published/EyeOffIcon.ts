/*
 * Wraps the `eye-off` drawing so that a transparent stroke isn't passed on.
 */
import Drawing from 'lucide-react-native/icons/eye-off';
import { outlineIcon } from '../outlineIcon';

export const EyeOffIcon = outlineIcon(Drawing);
