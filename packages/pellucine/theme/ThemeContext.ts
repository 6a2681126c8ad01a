import { createContext } from 'react';
import { config, type ThemeConfig } from './config';

/** The configuration of the nearest `ThemeProvider`. Without one, components take the default theme. */
export const ThemeContext = createContext<ThemeConfig>(config);
