export { ThemeProvider } from './ThemeProvider';
export { config, type ThemeConfig, theme } from './theme/config';
