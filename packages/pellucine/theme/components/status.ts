/** What an `action` means for badges and alerts. */
export const statusActions = {
  error: status('Error', {
    border: ['$lightDangerActionBase', '$darkDangerActionBase'],
    icon: ['$lightDangerActionBase', '$darkDangerActionBase'],
  }),
  warning: status('Warning', {
    border: ['$warning300', '$warning700'],
    icon: ['$warning600', '$warning400'],
  }),
  success: status('Success', {
    border: ['$success300', '$success700'],
    icon: ['$success600', '$success400'],
  }),
  info: status('Info', { border: ['$info300', '$info700'], icon: ['$info600', '$info400'] }),
  muted: status('Muted', {
    border: ['$secondary300', '$secondary700'],
    icon: ['$secondary600', '$secondary400'],
    text: ['$fgLightMuted', '$fgDarkMuted'],
  }),
};

type LightAndDark = [light: string, dark: string];

interface StatusColors {
  border: LightAndDark;
  icon: LightAndDark;
  text?: LightAndDark;
}

function status(surface: string, { border, icon, text = ['$fgLightBase', '$fgDarkBase'] }: StatusColors) {
  return {
    backgroundColor: `$backgroundLight${surface}`,
    borderColor: border[0],
    _icon: { color: icon[0] },
    _text: { color: text[0] },
    _dark: {
      backgroundColor: `$backgroundDark${surface}`,
      borderColor: border[1],
      _icon: { color: icon[1] },
      _text: { color: text[1] },
    },
  };
}
