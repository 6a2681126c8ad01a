/** The `space` names of rows, columns and button groups. */
export const gaps = {
  xs: { gap: '$1' },
  sm: { gap: '$2' },
  md: { gap: '$3' },
  lg: { gap: '$4' },
  xl: { gap: '$5' },
  '2xl': { gap: '$6' },
  '3xl': { gap: '$7' },
  '4xl': { gap: '$8' },
};
