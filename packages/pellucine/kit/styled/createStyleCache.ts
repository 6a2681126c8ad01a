import type { ThemeConfig } from '../../theme/config';
import { hitSlopFor } from './hitSlopFor';
import { isVariantProp, type ResolvedStyle, resolveStyle } from './resolveStyle';
import { type State, stateProperties } from './states';
import { nativeColors, styleProperties } from './styleProperties';

/** Sizes that follow a gesture would otherwise fill the cache with entries that are never used again. */
const MAX_ENTRIES = 500;

export type StyleCache = ReturnType<typeof createStyleCache>;

interface StyleCacheOptions {
  /** The part name under which the parent component styles this one. */
  part?: string;
  /** Native props, which the theme's override. */
  defaultProps?: Record<string, unknown>;
  pressable?: boolean;
  /** Passes the theme's enter and exit animations as the `motion` prop. */
  animated?: boolean;
  /** Skips the theme's base style and defaults, so that only the caller's props apply. */
  inherits?: boolean;
}

/** The styles of one component in one theme, each resolved on first use. */
export function createStyleCache(
  config: ThemeConfig,
  names: string[],
  { part = '', defaultProps, pressable, animated, inherits }: StyleCacheOptions,
) {
  const themed = [config.globalStyle, ...names.flatMap(name => config.components[name] ?? [])];
  const styles = inherits
    ? themed.map(({ variants, compoundVariants }) => ({ variants, compoundVariants }))
    : themed;
  const entries = new Map<string, ResolvedStyle>();
  const knownProps: Record<string, boolean | undefined> = Object.create(null);

  return {
    config,

    /** Other props are passed on to the native component. */
    isStyleProp: (name: string) =>
      (knownProps[name] ??=
        name.startsWith('$') ||
        stateProperties[name] !== undefined ||
        styleProperties.has(config.aliases[name] ?? name) ||
        nativeColors.has(name) ||
        isVariantProp(name, styles)),

    /** The key must cover the style props, the parent's style and the interaction states. */
    get(
      key: string,
      props: Record<string, unknown>,
      parent: ResolvedStyle | undefined,
      interaction: readonly State[],
    ): ResolvedStyle {
      const cached = entries.get(key);
      if (cached) return cached;

      const callerProps: Record<string, unknown> = {};
      const states = new Set([...(parent?.states ?? []), ...interaction]);
      for (const [name, value] of Object.entries(props)) {
        const state = stateProperties[name];
        if (state && value) states.add(state);
        else if (!state && value !== undefined && this.isStyleProp(name)) callerProps[name] = value;
      }
      const resolved = resolveStyle({
        config,
        styles,
        partRules: parent?.parts[part] ?? [],
        callerProps,
        states,
      });
      resolved.props = { ...defaultProps, ...(pressable && hitSlopFor(resolved.style)), ...resolved.props };
      if (animated) resolved.props.motion = resolved.motion;
      if (entries.size >= MAX_ENTRIES) entries.clear();
      entries.set(key, resolved);
      return resolved;
    },
  };
}
