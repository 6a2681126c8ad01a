import type { ThemeConfig } from '../../theme/config';
import { reachOf } from './reachOf';
import { isAxis, type Look, resolveLook } from './resolveLook';
import { type State, stateProperties } from './states';
import { nativeColors, styleProperties } from './styleProperties';

/** Sizes that follow a finger would otherwise fill the memory with looks that nobody asks for again. */
const room = 500;

export type LookBook = ReturnType<typeof createLookBook>;

interface LookBookOptions {
  /** The name of this component among the parts of the one around it. */
  part?: string;
  /** Native properties beneath those of the theme. */
  given?: Record<string, unknown>;
  pressable?: boolean;
  /** Hands the component its `motion`: how its style says that it enters and leaves. */
  moves?: boolean;
  /** Leaves out what the theme says of the component as such, so that only the caller's choices apply. */
  inherits?: boolean;
}

/** The looks of one component in one theme, each resolved when it is first asked for. */
export function createLookBook(
  config: ThemeConfig,
  names: string[],
  { part = '', given, pressable, moves, inherits }: LookBookOptions = {},
) {
  const dressed = [config.globalStyle, ...names.flatMap(name => config.components[name] ?? [])];
  const styles = inherits
    ? dressed.map(({ variants, compoundVariants }) => ({ variants, compoundVariants }))
    : dressed;
  const looks = new Map<string, Look>();
  const concerns: Record<string, boolean | undefined> = Object.create(null);

  return {
    config,

    /** Whether a property has to do with the look. The rest is the native component's own business. */
    concerns: (name: string) =>
      (concerns[name] ??=
        name.startsWith('$') ||
        stateProperties[name] !== undefined ||
        styleProperties.has(config.aliases[name] ?? name) ||
        nativeColors.has(name) ||
        isAxis(name, styles)),

    /** The key must tell apart what the properties, the component around and the touch make different. */
    look(
      key: string,
      props: Record<string, unknown>,
      around: Look | undefined,
      touch: readonly State[],
    ): Look {
      const known = looks.get(key);
      if (known) return known;

      const asked: Record<string, unknown> = {};
      const states = new Set([...(around?.states ?? []), ...touch]);
      for (const [name, value] of Object.entries(props)) {
        const state = stateProperties[name];
        if (state && value) states.add(state);
        else if (!state && value !== undefined && this.concerns(name)) asked[name] = value;
      }
      const look = resolveLook({ config, styles, partRules: around?.parts[part] ?? [], asked, states });
      look.props = { ...given, ...(pressable && reachOf(look.style)), ...look.props };
      if (moves) look.props.motion = look.motion;
      if (looks.size >= room) looks.clear();
      looks.set(key, look);
      return look;
    },
  };
}
