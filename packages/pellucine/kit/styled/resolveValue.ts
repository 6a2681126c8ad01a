import { unlistedColors } from '../../theme/colors';
import type { ThemeConfig } from '../../theme/config';
import { tokenGroups } from './styleProperties';

/** Resolves a "$" token in the property's token group; undefined for an unknown token. */
export function resolveValue(config: ThemeConfig, property: string, value: unknown): unknown {
  if (typeof value === 'string') return resolveText(config, property, value);
  if (property === 'trackColor' && typeof value === 'object' && value !== null) {
    return Object.fromEntries(
      Object.entries(value).map(([side, color]) => [side, resolveValue(config, property, color)]),
    );
  }
  return value;
}

function resolveText(config: ThemeConfig, property: string, text: string) {
  if (!text.startsWith('$')) return text;
  const group = tokenGroups[property];
  if (!group) return undefined;
  const key = text.slice(1);
  const value =
    ownValue(config.tokens[group], key) ?? (group === 'colors' ? ownValue(unlistedColors, key) : undefined);
  // Native styles take lengths as numbers only; "1px" would leave a divider without thickness.
  return typeof value === 'string' && /^\d+px$/.test(value) ? Number.parseInt(value, 10) : value;
}

function ownValue(tokens: Record<string, string | number> | undefined, key: string) {
  return tokens && Object.hasOwn(tokens, key) ? tokens[key] : undefined;
}
