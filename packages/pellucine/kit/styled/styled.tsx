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
import { createLookBook, type LookBook } from './lookBook';
import type { Look } from './resolveLook';
import type { StateProps, StyleProps } from './StyleProps';
import type { State } from './states';

/** Through it a component tells the parts inside it how to look. */
type Scope = Context<Look | undefined>;

export const createScope = (): Scope => createContext<Look | undefined>(undefined);

interface StyledOptions {
  /** The component style that this one builds on: an icon part takes its sizes from "BaseIcon". */
  on?: ComponentStyleName;
  /** Dresses the parts inside that name the same scope. */
  scope?: Scope;
  /** The place of this component in the one around it: a button's text is `[ButtonScope, '_text']`. */
  part?: [Scope, `_${string}`];
  /** Native properties for callers who set none of their own. */
  props?: Record<string, unknown>;
  /** Its look follows press, hover and focus, and `isDisabled` disables it. */
  pressable?: boolean;
  /** An overlay's part: the component is told as `motion` how it enters and leaves. */
  moves?: boolean;
  /** Where it holds true, the native component takes over the look around it: only the caller's wishes apply. */
  inherits?: Context<boolean>;
}

export type StyledProps<Component extends ElementType, Variants> = Omit<
  ComponentPropsWithRef<Component>,
  keyof StyleProps | keyof StateProps | keyof Variants
> &
  Omit<StyleProps, keyof Variants> &
  StateProps &
  Variants;

type Touch = PressableStateCallbackType & { hovered?: boolean; focused?: boolean };
type AnyProps = Record<string, unknown>;

/**
 * Dresses a native component in the component style of the given name, from the nearest theme.
 *
 * Every element of every screen passes through here: a render builds a short key and looks the finished style up.
 */
export function styled<Component extends ElementType, Variants = unknown>(
  component: Component,
  name: ComponentStyleName,
  { on, scope, part, pressable, moves, inherits, props: given }: StyledOptions = {},
) {
  const names = on ? [on, name] : [name];
  const options = { part: part?.[1], given, pressable, moves };
  const bookFor = oneForEachTheme(config => createLookBook(config, names, options));
  const inheritingBookFor = oneForEachTheme(config =>
    createLookBook(config, names, { ...options, inherits: true }),
  );

  // biome-ignore lint/correctness/noComponentHookFactories: called once per component, at module level
  function Styled(props: AnyProps) {
    // The compiler's cache costs more here than it saves.
    'use no memo';
    const book = (inherits && use(inherits) ? inheritingBookFor : bookFor)(use(ThemeContext));
    const around = part && use(part[0]);

    let key = around ? `${around.id};` : '';
    const passed: AnyProps = {};
    for (const property in props) {
      const value = props[property];
      if (!book.concerns(property)) passed[property] = value;
      else if (value !== undefined) key += `${property}:${keyOf(value)};`;
    }
    const look = book.look(key, props, around, noTouch);

    for (const property in look.props)
      if (passed[property] === undefined) passed[property] = look.props[property];
    passed.style = props.style === undefined ? look.style : [look.style, props.style];
    const disabled = props.disabled ?? (pressable ? props.isDisabled : undefined);
    if (disabled !== undefined) passed.disabled = disabled;
    const follows = pressable && (look.reacts || typeof props.style === 'function');
    if (!follows) return inScope(scope, look, jsx(component, passed));

    const lookIn = (touch: Touch) => {
      const held = statesOf(touch);
      return held.length > 0 ? book.look(key + held, props, around, held) : look;
    };
    passed.style = (touch: Touch) => [lookIn(touch).style, called(props.style, touch)];
    passed.children = (touch: Touch) =>
      inScope(scope, lookIn(touch), called(props.children, touch) as ReactNode);
    return jsx(component, passed);
  }
  Styled.displayName = name;
  return Styled as unknown as (props: StyledProps<Component, Variants>) => ReactNode;
}

function oneForEachTheme(create: (config: ThemeConfig) => LookBook) {
  const books = new WeakMap<ThemeConfig, LookBook>();
  let latest: LookBook | undefined;

  return (config: ThemeConfig) => {
    if (latest?.config === config) return latest;
    latest = books.get(config) ?? create(config);
    books.set(config, latest);
    return latest;
  };
}

const noTouch: State[] = [];

const keyOf = (value: unknown) =>
  typeof value === 'string' ? value : typeof value === 'object' ? JSON.stringify(value) : `#${value}`;

function inScope(scope: Scope | undefined, look: Look, children: ReactNode) {
  return scope ? jsx(scope, { value: look, children }) : children;
}

function statesOf({ hovered, focused, pressed }: Touch) {
  const held: State[] = [];
  if (hovered) held.push('hover');
  if (focused) held.push('focus');
  if (pressed) held.push('active');
  return held;
}

const called = (value: unknown, touch: Touch) => (typeof value === 'function' ? value(touch) : value);
