/**
 * Turns pairs of colours, the light one first and the dark one second, into style rules for a
 * surface, its border, its icon and, if given, its text. The table of actions is built with
 * `status` while the module loads: the function is hoisted, but the shared text pair is a constant
 * and has to stand above the table.
 */
type LightAndDark = [light: string, dark: string];

const text: LightAndDark = ['$fgLightBase', '$fgDarkBase'];

/** What an `action` means for badges and alerts. */
export const statusActions = {
  error: status({
    background: ['$backgroundLightError', '$backgroundDarkError'],
    border: ['$lightDangerActionBase', '$darkDangerActionBase'],
    icon: ['$lightDangerActionBase', '$darkDangerActionBase'],
    text,
  }),
  warning: status({
    background: ['$backgroundLightWarning', '$backgroundDarkWarning'],
    border: ['$warning300', '$warning700'],
    icon: ['$warning600', '$warning400'],
    text,
  }),
  success: status({
    background: ['$backgroundLightSuccess', '$backgroundDarkSuccess'],
    border: ['$success300', '$success700'],
    icon: ['$success600', '$success400'],
    text,
  }),
  info: status({
    background: ['$backgroundLightInfo', '$backgroundDarkInfo'],
    border: ['$info300', '$info700'],
    icon: ['$info600', '$info400'],
    text,
  }),
  muted: status({
    // "$backgroundLightMuted" is nearly as dark as the muted text.
    background: ['$bgLightBase', '$bgDarkBase'],
    border: ['$secondary300', '$secondary700'],
    icon: ['$secondary600', '$secondary400'],
    text: ['$fgLightMuted', '$fgDarkMuted'],
  }),
};

interface StatusColors {
  background: LightAndDark;
  border: LightAndDark;
  icon: LightAndDark;
  text?: LightAndDark;
}

export function status({ background, border, icon, text }: StatusColors) {
  // Index 0 picks the light colours and 1 the dark ones. Without `text`, the spread of `undefined`
  // adds nothing, so no `_text` entry arises.
  const shade = (index: 0 | 1) => ({
    backgroundColor: background[index],
    borderColor: border[index],
    _icon: { color: icon[index] },
    ...(text && { _text: { color: text[index] } }),
  });
  // For `warning`, the border is `$warning300` at the top level and `$warning700` under `_dark`.
  return { ...shade(0), _dark: shade(1) };
}
