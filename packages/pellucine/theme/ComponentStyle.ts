/**
 * Style properties (full names or aliases, "$" references, "$active-…" forms), state rules (":active"),
 * part rules ("_text"), "_dark", "_android", "_ios", and `props` that go to the component as properties.
 */
export interface StyleRules {
  props?: Record<string, unknown>;
  [property: string]: unknown;
}

/** How the theme dresses one component of the kit, looked up by the component's name. */
export interface ComponentStyle {
  base?: StyleRules;
  /** Axis ("size") to value ("md") to the rules that the value brings. A switch has the single value "true". */
  variants?: Record<string, Record<string, StyleRules>>;
  /** Each applies while all its axis values hold. */
  compoundVariants?: { when: Record<string, string | boolean>; rules: StyleRules }[];
  /** Variant values in force when the caller passes none. */
  defaultProps?: Record<string, string | boolean>;
}
