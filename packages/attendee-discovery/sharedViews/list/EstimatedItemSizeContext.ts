import { createContext } from 'react';

export const DEFAULT_ESTIMATED_ITEM_SIZE = 360;

/** The height that a list's rows report until they have been laid out. */
export const EstimatedItemSizeContext = createContext(DEFAULT_ESTIMATED_ITEM_SIZE);
