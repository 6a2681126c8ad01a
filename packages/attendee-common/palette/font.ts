/** Face names by weight. In `family`, "bold" is the Medium face and "black" the Bold one. */
export const font = {
  family: {
    regular: 'FoundersGrotesk-R-Regular',
    thin: 'FoundersGrotesk-R-Thin',
    semiBold: 'FoundersGrotesk-R-Semibold',
    bold: 'FoundersGrotesk-R-Medium',
    black: 'FoundersGrotesk-R-Bold',
    light: 'FoundersGrotesk-R-Light',
  },
  neuePlakFamily: {
    regular: 'NeuePlak-Regular',
    thin: 'NeuePlak-Thin',
    semiBold: 'NeuePlak-SemiBold',
    bold: 'NeuePlak-Bold',
    black: 'NeuePlak-Black',
    light: 'NeuePlak-Light',
  },
} as const;
