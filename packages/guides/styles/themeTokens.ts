import { theme } from 'pellucine';

/* These "$" references resolve as props of the kit's components, not inside `style`. */
export const colors = referencesTo(theme.config.tokens.colors);
export const fonts = referencesTo(theme.config.tokens.fonts);

function referencesTo<Tokens extends object>(tokens: Tokens) {
  return Object.fromEntries(Object.keys(tokens).map(name => [name, `$${name}`])) as {
    [Name in keyof Tokens & string]: `$${Name}`;
  };
}
