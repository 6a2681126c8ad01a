export { colors } from './colors';
export { dark, light, type SemanticColors } from './semanticColors';
export { useSemanticColors } from './useSemanticColors';
