/**
 * Style properties (full names or aliases, "$" references, "$active-…" forms), state rules (":active"),
 * part rules ("_text"), "_dark", "_android", "_ios", and `props` for the component itself.
 */
export interface StyleRules {
  props?: Record<string, unknown>;
  [property: string]: unknown;
}

/** The theme's style for one component of the kit, looked up by the component's name. */
export interface ComponentStyle {
  base?: StyleRules;
  /** The rules of each value ("md") of each variant ("size"). A flag such as "bold" has the single value "true". */
  variants?: Record<string, Record<string, StyleRules>>;
  /** Each applies when all its variants have the given values. */
  compoundVariants?: { when: Record<string, string | boolean>; rules: StyleRules }[];
  /** The variant values that apply where the caller passes none. */
  defaultProps?: Record<string, string | boolean>;
}
