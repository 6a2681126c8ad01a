import { Alert, Linking, Platform } from 'react-native';
import { withQuery } from '../requests/encodeQuery';
import { knownMapApps, type MapPlace, webMap } from './knownMapApps';

export interface MapApp {
  id: string;
  name: string;
  /** A packaged picture, or 0 for none: the makers' logos are not ours to ship. */
  icon: number;
  open(): Promise<void>;
}

interface MapDialog {
  title: string;
  message: string;
  cancel: string;
}

export const mapLinks = {
  /** The installed map, transit and ride apps that can lead the user to a place. */
  async installedApps(place: MapPlace): Promise<MapApp[]> {
    const installed = await Promise.all(knownMapApps.map(app => isInstalled(app.schemes[platform()])));
    return knownMapApps
      .filter((_, index) => installed[index])
      .map(({ id, name, address }) => ({ id, name, icon: 0, open: () => Linking.openURL(address(place)) }));
  },

  /** Lets the user pick an app for the place. Without any it opens in the browser. */
  async showLocation(place: MapPlace, dialog: MapDialog): Promise<void> {
    if (platform() === 'android') return openAndroidChooser(place);
    const apps = await mapLinks.installedApps(place);
    const app = apps.length > 1 ? await pick(apps, dialog) : apps[0];
    if (app) await app.open();
    else if (apps.length === 0) await Linking.openURL(webMap(place));
  },
};

const platform = () => (Platform.OS === 'ios' ? 'ios' : 'android');

async function isInstalled(scheme: string | undefined) {
  return scheme !== undefined && Linking.canOpenURL(scheme).catch(() => false);
}

/** Android itself asks which app shall show a "geo" address. */
async function openAndroidChooser(place: MapPlace) {
  const point = `${place.latitude},${place.longitude}`;
  try {
    await Linking.openURL(withQuery(`geo:${point}`, { q: place.title ? `${point}(${place.title})` : point }));
  } catch {
    await Linking.openURL(webMap(place));
  }
}

function pick(apps: MapApp[], { title, message, cancel }: MapDialog): Promise<MapApp | undefined> {
  return new Promise(resolve =>
    Alert.alert(title, message, [
      ...apps.map(app => ({ text: app.name, onPress: () => resolve(app) })),
      { text: cancel, style: 'cancel' as const, onPress: () => resolve(undefined) },
    ]),
  );
}
