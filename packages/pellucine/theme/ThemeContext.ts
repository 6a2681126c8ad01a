import { createContext } from 'react';
import { config, type ThemeConfig } from './config';

/** The configuration of the nearest `ThemeProvider`; the kit is dressed without one, too. */
export const ThemeContext = createContext<ThemeConfig>(config);
