import { Platform } from 'react-native';
import type { StyleRules } from '../../theme/ComponentStyle';
import type { ThemeConfig } from '../../theme/config';
import { type State, states } from './states';

/** Rules taken apart; of what reacts to states and platforms only what holds now, the most particular last. */
export interface Reading {
  style: StyleRules[];
  props: Record<string, unknown>;
  parts: Record<string, StyleRules[]>;
  motion: Record<string, StyleRules>;
}

export function readRules(
  rules: StyleRules[],
  { plugins }: Pick<ThemeConfig, 'plugins'>,
  held: ReadonlySet<State>,
): Reading {
  const found: { weight: number; rules: StyleRules }[] = [];
  const visit = (rules: StyleRules, weight: number) => {
    found.push({ weight, rules });
    for (const [name, value] of Object.entries(rules)) {
      const condition = conditional(name, value);
      const extra = condition && weightOf(condition.name, held);
      if (extra) visit(condition.rules, weight + extra);
    }
  };
  for (const each of rules) visit(each, 0);
  found.sort((a, b) => a.weight - b.weight);

  const reading: Reading = { style: [], props: {}, parts: {}, motion: {} };
  for (const { rules } of found) {
    const style: StyleRules = {};
    for (const [name, value] of Object.entries(rules)) {
      const step = plugins.map(plugin => plugin.entries[name]).find(Boolean);
      if (step) reading.motion[step] = value as StyleRules;
      else if (name === 'props') Object.assign(reading.props, value);
      else if (conditional(name, value)) continue;
      else if (name.startsWith('_'))
        reading.parts[name] = [...(reading.parts[name] ?? []), value as StyleRules];
      else style[name] = value;
    }
    reading.style.push(style);
  }
  return reading;
}

/** Whether rules, or those for parts inside, change while the component is pressed, hovered or focused. */
export function reactsToTouch(rules: StyleRules): boolean {
  return Object.entries(rules).some(
    ([name, value]) =>
      /^[:$](active|hover|focus)/.test(name) || (/^[:_]/.test(name) && reactsToTouch(value as StyleRules)),
  );
}

/** Rules that hold only in a state or on a platform: ":active" and "_android" with many, "$active-bg" with one. */
function conditional(name: string, value: unknown): { name: string; rules: StyleRules } | undefined {
  if (name.startsWith('$')) {
    const dash = name.indexOf('-');
    return { name: name.slice(1, dash), rules: { [name.slice(dash + 1)]: value } };
  }
  const isCondition = name.startsWith(':') || ['_dark', '_android', '_ios'].includes(name);
  return isCondition ? { name: name.slice(1), rules: value as StyleRules } : undefined;
}

/** How much more particular a condition makes its rules, or 0 where it doesn't hold. The theme is always light. */
function weightOf(condition: string, held: ReadonlySet<State>) {
  if (condition === Platform.OS) return 0.5;
  return held.has(condition as State) ? 100 + states.indexOf(condition as State) : 0;
}
