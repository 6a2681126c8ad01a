import {
  type ComponentPropsWithRef,
  type Context,
  createContext,
  type ElementType,
  type ReactNode,
  use,
} from 'react';
import { jsx } from 'react/jsx-runtime';
import type { PressableStateCallbackType } from 'react-native';
import type { ComponentStyleName } from '../../theme/components';
import type { ThemeConfig } from '../../theme/config';
import { ThemeContext } from '../../theme/ThemeContext';
import { type OnPress, rememberingPress } from '../latestPress';
import { createStyleCache, type StyleCache } from './createStyleCache';
import type { ResolvedStyle } from './resolveStyle';
import type { StateProps, StyleProps } from './StyleProps';
import type { State } from './states';

/** Passes a component's resolved style down to its parts. */
type Scope = Context<ResolvedStyle | undefined>;

export const createScope = (): Scope => createContext<ResolvedStyle | undefined>(undefined);

interface StyledOptions {
  /** The component style that this one extends: an icon part takes its sizes from "BaseIcon". */
  on?: ComponentStyleName;
  /** Styles the descendants whose `part` names the same scope. */
  scope?: Scope;
  /** Which part of its parent this component is: a button's text is `[ButtonScope, '_text']`. */
  part?: [Scope, `_${string}`];
  /** Default native props. */
  props?: Record<string, unknown>;
  /** Its style follows press, hover and focus, and `isDisabled` disables it. */
  pressable?: boolean;
  /** For overlays: passes the theme's enter and exit animations as the `motion` prop. */
  animated?: boolean;
  /** While this context is true, the native component inherits its style and only the caller's props apply. */
  inherits?: Context<boolean>;
}

export type StyledProps<Component extends ElementType, Variants> = Omit<
  ComponentPropsWithRef<Component>,
  keyof StyleProps | keyof StateProps | keyof Variants
> &
  Omit<StyleProps, keyof Variants> &
  StateProps &
  Variants;

type Interaction = PressableStateCallbackType & { hovered?: boolean; focused?: boolean };
type AnyProps = Record<string, unknown>;

/**
 * Wraps a native component so that it takes the named style from the nearest theme.
 *
 * This is the hot path of every screen: a render only builds a short key and looks up the cached style.
 */
export function styled<Component extends ElementType, Variants = unknown>(
  component: Component,
  name: ComponentStyleName,
  { on, scope, part, pressable, animated, inherits, props: defaultProps }: StyledOptions = {},
) {
  const names = on ? [on, name] : [name];
  const options = { part: part?.[1], defaultProps, pressable, animated };
  const cacheFor = memoizeByTheme(config => createStyleCache(config, names, options));
  const inheritingCacheFor = memoizeByTheme(config =>
    createStyleCache(config, names, { ...options, inherits: true }),
  );

  // biome-ignore lint/correctness/noComponentHookFactories: called once per component, at module level
  function Styled(props: AnyProps) {
    // The compiler's cache costs more here than it saves.
    'use no memo';
    const cache = (inherits && use(inherits) ? inheritingCacheFor : cacheFor)(use(ThemeContext));
    const parent = part && use(part[0]);

    let key = parent ? `${parent.id};` : '';
    const passed: AnyProps = {};
    for (const property in props) {
      const value = props[property];
      if (!cache.isStyleProp(property)) passed[property] = value;
      else if (value !== undefined) key += `${property}:${keyOf(value)};`;
    }
    const resolved = cache.get(key, props, parent, NO_STATES);

    for (const property in resolved.props)
      if (passed[property] === undefined) passed[property] = resolved.props[property];
    passed.style = props.style === undefined ? resolved.style : [resolved.style, props.style];
    const disabled = props.disabled ?? (pressable ? props.isDisabled : undefined);
    if (disabled !== undefined) passed.disabled = disabled;
    if (pressable && passed.onPress) passed.onPress = rememberingPress(passed.onPress as OnPress);
    const followsInteraction = pressable && (resolved.isInteractive || typeof props.style === 'function');
    if (!followsInteraction) return inScope(scope, resolved, jsx(component, passed));

    const resolveFor = (interaction: Interaction) => {
      const activeStates = statesOf(interaction);
      return activeStates.length > 0 ? cache.get(key + activeStates, props, parent, activeStates) : resolved;
    };
    passed.style = (interaction: Interaction) => [
      resolveFor(interaction).style,
      callIfFunction(props.style, interaction),
    ];
    passed.children = (interaction: Interaction) =>
      inScope(scope, resolveFor(interaction), callIfFunction(props.children, interaction) as ReactNode);
    return jsx(component, passed);
  }
  Styled.displayName = name;
  return Styled as unknown as (props: StyledProps<Component, Variants>) => ReactNode;
}

function memoizeByTheme(create: (config: ThemeConfig) => StyleCache) {
  const caches = new WeakMap<ThemeConfig, StyleCache>();
  let latest: StyleCache | undefined;

  return (config: ThemeConfig) => {
    if (latest?.config === config) return latest;
    latest = caches.get(config) ?? create(config);
    caches.set(config, latest);
    return latest;
  };
}

const NO_STATES: State[] = [];

/** A number and the same number as text resolve to different styles. */
const keyOf = (value: unknown) =>
  typeof value === 'string' ? value : typeof value === 'object' ? JSON.stringify(value) : `#${value}`;

function inScope(scope: Scope | undefined, resolved: ResolvedStyle, children: ReactNode) {
  return scope ? jsx(scope, { value: resolved, children }) : children;
}

function statesOf({ hovered, focused, pressed }: Interaction) {
  const activeStates: State[] = [];
  if (hovered) activeStates.push('hover');
  if (focused) activeStates.push('focus');
  if (pressed) activeStates.push('active');
  return activeStates;
}

const callIfFunction = (value: unknown, interaction: Interaction) =>
  typeof value === 'function' ? value(interaction) : value;
