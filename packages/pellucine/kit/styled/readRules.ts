import { Platform } from 'react-native';
import type { StyleRules } from '../../theme/ComponentStyle';
import type { ThemeConfig } from '../../theme/config';
import { type State, states } from './states';

/** The rules that apply to the current states and platform, split by kind, the most specific last. */
interface ActiveRules {
  style: StyleRules[];
  props: Record<string, unknown>;
  parts: Record<string, StyleRules[]>;
  motion: Record<string, StyleRules>;
}

export function readRules(
  rules: StyleRules[],
  { plugins }: ThemeConfig,
  activeStates: ReadonlySet<State>,
): ActiveRules {
  const found: { specificity: number; rules: StyleRules }[] = [];
  const visit = (rules: StyleRules, specificity: number) => {
    found.push({ specificity, rules });
    for (const [name, value] of Object.entries(rules)) {
      const condition = conditional(name, value);
      const extra = condition && specificityOf(condition.name, activeStates);
      if (extra) visit(condition.rules, specificity + extra);
    }
  };
  for (const each of rules) visit(each, 0);
  found.sort((a, b) => a.specificity - b.specificity);

  const active: ActiveRules = { style: [], props: {}, parts: {}, motion: {} };
  for (const { rules } of found) {
    const style: StyleRules = {};
    for (const [name, value] of Object.entries(rules)) {
      const step = plugins.map(plugin => plugin.entries[name]).find(Boolean);
      if (step) active.motion[step] = value as StyleRules;
      else if (name === 'props') Object.assign(active.props, value);
      else if (conditional(name, value)) continue;
      else if (name.startsWith('_'))
        active.parts[name] = [...(active.parts[name] ?? []), value as StyleRules];
      else style[name] = value;
    }
    active.style.push(style);
  }
  return active;
}

/** Whether the rules, or those for its parts, depend on press, hover or focus. */
export function hasInteractionRules(rules: StyleRules): boolean {
  return Object.entries(rules).some(
    ([name, value]) =>
      /^[:$](active|hover|focus)/.test(name) ||
      (/^[:_]/.test(name) && hasInteractionRules(value as StyleRules)),
  );
}

/** Parses rules for one state or platform: a block (":active", "_android") or a single prop ("$active-bg"). */
function conditional(name: string, value: unknown): { name: string; rules: StyleRules } | undefined {
  if (name.startsWith('$')) {
    const dash = name.indexOf('-');
    return { name: name.slice(1, dash), rules: { [name.slice(dash + 1)]: value } };
  }
  const isCondition = name.startsWith(':') || ['_dark', '_android', '_ios'].includes(name);
  return isCondition ? { name: name.slice(1), rules: value as StyleRules } : undefined;
}

/** The specificity that a condition adds, or 0 if it doesn't apply. The theme is always light. */
function specificityOf(condition: string, activeStates: ReadonlySet<State>) {
  if (condition === Platform.OS) return 0.5;
  return activeStates.has(condition as State) ? 100 + states.indexOf(condition as State) : 0;
}
