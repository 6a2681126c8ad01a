/*
 * Maps the weights and slants that the theme names to the font names of the running platform. The
 * choice is made once, when the module loads, so a later change of `Platform.OS` has no effect.
 */
import { Platform } from 'react-native';

const iosFaces = {
  light: 'FoundersGroteskR-Light',
  lightItalic: 'FoundersGroteskR-LightIt',
  regular: 'FoundersGroteskR-Regular',
  italic: 'FoundersGroteskR-Italic',
  medium: 'FoundersGroteskR-Medium',
  mediumItalic: 'FoundersGroteskR-MediumIt',
  semibold: 'FoundersGroteskR-Semibold',
  semiboldItalic: 'FoundersGroteskR-SemiboldIt',
  bold: 'FoundersGroteskR-Bold',
  boldItalic: 'FoundersGroteskR-BoldIt',
};

/**
 * The type demands the same keys as on iOS, so a face missing from this table fails to compile.
 */
const otherFaces: typeof iosFaces = {
  light: 'FoundersGrotesk-R-Light',
  lightItalic: 'FoundersGrotesk-R-LightItalic',
  regular: 'FoundersGrotesk-R-Regular',
  italic: 'FoundersGrotesk-R-Italic',
  medium: 'FoundersGrotesk-R-Medium',
  mediumItalic: 'FoundersGrotesk-R-MediumItalic',
  semibold: 'FoundersGrotesk-R-Semibold',
  semiboldItalic: 'FoundersGrotesk-R-SemiboldItalic',
  bold: 'FoundersGrotesk-R-Bold',
  boldItalic: 'FoundersGrotesk-R-BoldItalic',
};

/** The faces of Founders Grotesk, which the host brings along under a name of its own on each platform. */
export const fonts = Platform.OS === 'ios' ? iosFaces : otherFaces;
