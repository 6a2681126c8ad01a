import { createContext } from 'react';
import { getDefaultContext } from './getDefaultContext';

export const defaultLayer = getDefaultContext();

/** The default value serves the carousels and the grid, which other roots embed without a provider. */
export const EffectReactContext = createContext(defaultLayer);
