export { config, type ThemeConfig, theme } from './theme/config';
export { ThemeProvider } from './theme/ThemeProvider';
