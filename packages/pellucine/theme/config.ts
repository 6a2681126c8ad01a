import { aliases } from './aliases';
import type { ComponentStyle } from './ComponentStyle';
import { componentStyles } from './components';
import { globalStyle } from './globalStyle';
import { tokens } from './tokens';

/** Names the entries of a component style that say how an overlay enters and leaves. */
const motion = {
  name: 'motion',
  entries: {
    ':initial': 'initial',
    ':animate': 'animate',
    ':exit': 'exit',
    ':transition': 'transition',
  },
} as const;

export const theme = { aliases, tokens, globalStyle, plugins: [motion] };

export const config = { ...theme, components: componentStyles };

/** What a `ThemeProvider` can be given in place of `config`. */
export interface ThemeConfig {
  aliases: Record<string, string>;
  tokens: Record<string, Record<string, string | number>>;
  globalStyle: ComponentStyle;
  plugins: { name: string; entries: Record<string, string> }[];
  components: Record<string, ComponentStyle>;
}
