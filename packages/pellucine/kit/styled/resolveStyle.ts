import { StyleSheet } from 'react-native';
import type { ComponentStyle, StyleRules } from '../../theme/ComponentStyle';
import type { ThemeConfig } from '../../theme/config';
import { hasInteractionRules, readRules } from './readRules';
import { resolveValue } from './resolveValue';
import type { State } from './states';
import { nativeColors, sidesOf, styleProperties } from './styleProperties';

/** A component's final style for one set of props and states. */
export interface ResolvedStyle {
  id: number;
  style: Record<string, unknown>;
  /** Props that the theme passes to the component. */
  props: Record<string, unknown>;
  /** Rules for the component's parts, by part name ("_text"). */
  parts: Record<string, StyleRules[]>;
  /** The active states, which its parts inherit. */
  states: ReadonlySet<State>;
  /** Whether it changes while pressed, hovered or focused. */
  isInteractive: boolean;
  /** An overlay's enter and exit animations: "initial", "animate", "exit" and "transition". */
  motion: Record<string, Record<string, unknown>>;
}

interface StyleRequest {
  config: ThemeConfig;
  /** The styles that the component extends, then its own. */
  styles: ComponentStyle[];
  /** The parent component's rules for this part. */
  partRules: StyleRules[];
  /** The caller's variant and style props. */
  callerProps: Record<string, unknown>;
  states: ReadonlySet<State>;
}

let lastId = 0;

/**
 * Precedence, lowest first: the theme's rules, the parent's rules for this part, the caller's props. The caller's
 * props apply in every state unless they name one.
 */
export function resolveStyle({
  config,
  styles,
  partRules,
  callerProps,
  states,
}: StyleRequest): ResolvedStyle {
  const read = (rules: StyleRules[]) => readRules(rules, config, states);
  const isVariant = (name: string) => isVariantProp(name, styles);
  const isProp = (name: string) => isVariant(name) || nativeColors.has(name);
  const choices = pick(callerProps, isVariant);
  const caller: StyleRules = {
    ...pick(callerProps, name => !isProp(name)),
    props: pick(callerProps, isProp),
  };

  const parent = read(partRules);
  const chosen = { ...parent.props, ...choices };
  const rules: StyleRules[] = [];
  let defaults: Record<string, unknown> = {};
  // The component's own style comes first: its `props` choose the variants of those that it extends.
  for (const style of [...styles].reverse()) {
    defaults = { ...style.defaultProps, ...defaults };
    const own = [...(style.base ? [style.base] : []), ...variantRules(style, { ...defaults, ...chosen })];
    rules.unshift(...own);
    defaults = { ...defaults, ...read(own).props };
  }
  // The caller's variants once more, above the parent's rules.
  const overrides = partRules.length > 0 ? styles.flatMap(style => variantRules(style, choices)) : [];

  const layers = [read(rules), parent, read(overrides), read([caller])];
  const style: Record<string, unknown> = {};
  const props: Record<string, unknown> = {};
  for (const layer of layers) {
    for (const plain of layer.style) applyRules(style, plain, config);
    for (const [name, value] of Object.entries(layer.props)) {
      if (styleProperties.has(name)) applyRules(style, { [name]: value }, config);
      // A size name is a choice among variants; a number is the size itself.
      else if (!isVariant(name) || typeof value === 'number') props[name] = resolveValue(config, name, value);
    }
  }

  const parts: ResolvedStyle['parts'] = {};
  const motion: ResolvedStyle['motion'] = {};
  for (const layer of layers) {
    for (const [part, rules] of Object.entries(layer.parts)) parts[part] = [...(parts[part] ?? []), ...rules];
    for (const [step, rules] of Object.entries(layer.motion)) motion[step] = applyRules({}, rules, config);
  }

  return {
    id: ++lastId,
    style: StyleSheet.create({ style }).style,
    props,
    parts,
    states,
    isInteractive: [...rules, ...partRules, ...overrides, caller].some(hasInteractionRules),
    motion,
  };
}

/** Whether a prop selects a variant. Some styles only declare a default for it. */
export function isVariantProp(name: string, styles: ComponentStyle[]) {
  return styles.some(({ variants = {}, defaultProps = {} }) => name in variants || name in defaultProps);
}

function pick(record: Record<string, unknown>, wanted: (name: string) => boolean) {
  return Object.fromEntries(Object.entries(record).filter(([name]) => wanted(name)));
}

function variantRules(style: ComponentStyle, choices: Record<string, unknown>): StyleRules[] {
  const matches = (variant: string, value: unknown) => String(choices[variant] ?? false) === String(value);
  const rules = Object.entries(style.variants ?? {}).flatMap(([variant, values]) =>
    Object.entries(values).flatMap(([value, rules]) => (matches(variant, value) ? [rules] : [])),
  );
  const compounds = (style.compoundVariants ?? []).filter(({ when }) =>
    Object.entries(when).every(([variant, value]) => matches(variant, value)),
  );
  return [...rules, ...compounds.map(compound => compound.rules)];
}

function applyRules(style: Record<string, unknown>, rules: StyleRules, config: ThemeConfig) {
  const entries = Object.entries(rules).flatMap(([name, value]) => {
    const property = config.aliases[name] ?? name;
    const resolved = resolveValue(config, property, value);
    return resolved === undefined ? [] : [[property, resolved] as const];
  });
  for (const [property] of entries) for (const side of sidesOf[property] ?? []) delete style[side];
  return Object.assign(style, Object.fromEntries(entries));
}
