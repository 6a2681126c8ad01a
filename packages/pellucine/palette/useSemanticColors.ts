import { useColorScheme } from 'react-native';
import { dark, light, type SemanticColors } from './semanticColors';

/** The colours of the device's present appearance, light unless it says dark. */
export function useSemanticColors(): SemanticColors {
  return useColorScheme() === 'dark' ? dark : light;
}
