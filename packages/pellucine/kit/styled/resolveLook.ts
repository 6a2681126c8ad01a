import { StyleSheet } from 'react-native';
import type { ComponentStyle, StyleRules } from '../../theme/ComponentStyle';
import type { ThemeConfig } from '../../theme/config';
import { reactsToTouch, readRules } from './readRules';
import { resolveValue } from './resolveValue';
import type { State } from './states';
import { nativeColors, sidesOf, styleProperties } from './styleProperties';

/** How one component looks with one set of properties, in one set of states. */
export interface Look {
  id: number;
  style: Record<string, unknown>;
  /** Properties that the theme hands to the component. */
  props: Record<string, unknown>;
  /** What the component says about the parts inside it, by part name ("_text"). */
  parts: Record<string, StyleRules[]>;
  /** The states that hold here, for the parts inside. */
  states: ReadonlySet<State>;
  /** Whether it changes while pressed, hovered or focused. */
  reacts: boolean;
  /** How an overlay enters and leaves: its "initial", "animate", "exit" and "transition". */
  motion: Record<string, Record<string, unknown>>;
}

interface LookRequest {
  config: ThemeConfig;
  /** The component's style after those that it builds on. */
  styles: ComponentStyle[];
  /** What the component around says about this part. */
  partRules: StyleRules[];
  /** The caller's variant choices and style properties. */
  asked: Record<string, unknown>;
  states: ReadonlySet<State>;
}

let count = 0;

/**
 * The theme's rules come first, then those of the component around, which decide a part's look, then what the
 * caller asks for: that holds in every state, unless the caller names the state.
 */
export function resolveLook({ config, styles, partRules, asked, states }: LookRequest): Look {
  const read = (rules: StyleRules[]) => readRules(rules, config, states);
  const choices = pick(asked, name => isAxis(name, styles));
  const caller: StyleRules = {
    ...pick(asked, name => !isAxis(name, styles) && !nativeColors.has(name)),
    props: pick(asked, name => isAxis(name, styles) || nativeColors.has(name)),
  };

  const around = read(partRules);
  const chosen = { ...around.props, ...choices };
  const rules: StyleRules[] = [];
  let defaults: Record<string, unknown> = {};
  for (const style of [...styles].reverse()) {
    defaults = { ...style.defaultProps, ...defaults };
    const own = [...(style.base ? [style.base] : []), ...variantRules(style, { ...defaults, ...chosen })];
    rules.unshift(...own);
    defaults = { ...defaults, ...read(own).props };
  }
  const overruling = partRules.length > 0 ? styles.flatMap(style => variantRules(style, choices)) : [];

  const readings = [read(rules), around, read(overruling), read([caller])];
  const style: Record<string, unknown> = {};
  const props: Record<string, unknown> = {};
  for (const reading of readings) {
    for (const plain of reading.style) dress(style, plain, config);
    for (const [name, value] of Object.entries(reading.props)) {
      if (styleProperties.has(name)) dress(style, { [name]: value }, config);
      // A size name is a choice among variants; a number is the size itself.
      else if (!isAxis(name, styles) || typeof value === 'number')
        props[name] = resolveValue(config, name, value);
    }
  }

  const parts: Look['parts'] = {};
  const motion: Look['motion'] = {};
  for (const reading of readings) {
    for (const [part, rules] of Object.entries(reading.parts))
      parts[part] = [...(parts[part] ?? []), ...rules];
    for (const [step, rules] of Object.entries(reading.motion)) motion[step] = dress({}, rules, config);
  }

  return {
    id: ++count,
    style: StyleSheet.create({ style }).style,
    props,
    parts,
    states,
    reacts: [...rules, ...partRules, ...overruling, caller].some(reactsToTouch),
    motion,
  };
}

/** Whether a property chooses among variants. Some styles only name a default for it. */
export function isAxis(name: string, styles: ComponentStyle[]) {
  return styles.some(({ variants = {}, defaultProps = {} }) => name in variants || name in defaultProps);
}

function pick(record: Record<string, unknown>, wanted: (name: string) => boolean) {
  return Object.fromEntries(Object.entries(record).filter(([name]) => wanted(name)));
}

function variantRules(style: ComponentStyle, choices: Record<string, unknown>): StyleRules[] {
  const holds = (axis: string, value: unknown) => String(choices[axis] ?? false) === String(value);
  const rules = Object.entries(style.variants ?? {}).flatMap(([axis, values]) =>
    Object.entries(values).flatMap(([value, rules]) => (holds(axis, value) ? [rules] : [])),
  );
  const compounds = (style.compoundVariants ?? []).filter(({ when }) =>
    Object.entries(when).every(([axis, value]) => holds(axis, value)),
  );
  return [...rules, ...compounds.map(compound => compound.rules)];
}

function dress(style: Record<string, unknown>, rules: StyleRules, config: ThemeConfig) {
  const entries = Object.entries(rules).flatMap(([name, value]) => {
    const property = config.aliases[name] ?? name;
    const resolved = resolveValue(config, property, value);
    return resolved === undefined ? [] : [[property, resolved] as const];
  });
  for (const [property] of entries) for (const side of sidesOf[property] ?? []) delete style[side];
  return Object.assign(style, Object.fromEntries(entries));
}
