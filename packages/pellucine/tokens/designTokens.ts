import { colorScales } from './colorScales';
import { tokenTree } from './DesignToken';
import { opacitySets } from './opacitySets';
import { semanticTokens } from './semanticTokens';

/** Pellucine's tokens: the colours it owns, and the roles they and its measures play. */
export const designTokens = tokenTree({
  primitives: { colors: { ...colorScales, '+opacity': opacitySets } },
  semantic: semanticTokens,
});
