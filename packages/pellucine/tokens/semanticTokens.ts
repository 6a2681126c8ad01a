/** The values behind the roles that the theme paints with. */
export const semanticTokens = {
  colors: {
    light: {
      core: {
        action: {
          'action-base': '#161719',
          'action-content': '#ffffff',
          'action-press': '#313337',
          'action-press-fill': '#7a7c8133',
        },
        inverse: { 'inverse-base': '#ffffff', 'inverse-action-press': '#dedede' },
        bg: {
          'bg-base': '#f5f5f0',
          'bg-raised': '#ffffff',
          'bg-sunken': '#eceae3',
          'bg-lo-contrast': '#d6cec1',
          'bg-hi-contrast': '#37322d',
          'bg-scrim': '#00000066',
        },
        fg: { 'fg-base': '#161719', 'fg-muted': '#6e6e6d' },
        // Darker than the warm greys of the package palettes, whose outline of a field is hard to see on white.
        border: { 'border-base': '#1916131a', 'border-strong': '#1916134d' },
      },
      accent: { danger: { 'action-base': '#cc0d11' } },
    },
    dark: {
      core: {
        action: { 'action-base': '#f5f5f5' },
        inverse: { 'inverse-base': '#161719' },
        bg: {
          'bg-base': '#191613',
          'bg-raised': '#211d1a',
          'bg-sunken': '#161310',
          'bg-lo-contrast': '#443e38',
          'bg-hi-contrast': '#e2ded5',
        },
        fg: { 'fg-base': '#f5f5f5', 'fg-muted': '#aaaaa9' },
        border: { 'border-base': '#f5f5f033', 'border-strong': '#a79c9066' },
      },
      accent: { danger: { 'action-base': '#fd5152' } },
    },
  },
  dimensions: {
    layout: { 'space-xs': 4, 'space-sm': 8, 'space-md': 12, 'space-lg': 16, 'space-xl': 24 },
    radius: {
      'radius-xs': 2,
      'radius-sm': 4,
      'radius-md': 8,
      'radius-lg': 10,
      'radius-xl': 12,
      'radius-round': 999,
    },
  },
  typography: { mobile: { 'font-size': { 'body-md': 16, 'action-md': 16 } } },
};
