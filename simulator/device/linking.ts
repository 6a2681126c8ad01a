import { leaveApp, returnToFront } from './appState';
import { watched } from './watched';

/** The address that another app shows at the moment. */
export const openedOutside = watched<string | null>(null);
/** The kinds of address that some app on the phone opens. */
export const installedSchemes = new Set(['http', 'https', 'mailto', 'message', 'tel', 'sms', 'maps', 'geo']);

/** Addresses open in another app, so the page of the simulator stays where it is. */
export const Linking = {
  canOpenURL: async (url: string) => installedSchemes.has(schemeOf(url)),
  async openURL(url: string) {
    if (!installedSchemes.has(schemeOf(url))) throw new Error(`Could not open URL '${url}'`);
    openedOutside.set(url);
    leaveApp();
  },
  openSettings: async () => {
    openedOutside.set('The app in the settings of the phone');
    leaveApp();
  },
  getInitialURL: async () => null,
  addEventListener: () => ({ remove() {} }),
};

export function returnToApp() {
  openedOutside.set(null);
  returnToFront();
}

const schemeOf = (url: string) => url.split(':')[0]?.toLowerCase() ?? '';
