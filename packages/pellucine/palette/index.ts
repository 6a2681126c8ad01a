export { colors } from './colors';
export { dark, type SemanticColors } from './semanticColors';
export { useSemanticColors } from './useSemanticColors';
