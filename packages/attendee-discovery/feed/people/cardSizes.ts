/*
 * Sizes cards by the window width, read once at import.
 */
import { Dimensions } from 'react-native';

export const CARD_SLOT = Dimensions.get('window').width * 0.4;
export const CARD_GAP = 12;
export const CARD_STEP = CARD_SLOT + CARD_GAP;
