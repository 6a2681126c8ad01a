/*
 * Merges two sources of map apps into one list whose entries each open themselves at the given
 * place. The order is not yet the one shown.
 */
import { type MapApp, mapLinks } from 'attendee-common';
import { Linking } from 'react-native';
import { CUSTOM_MAP_APPS, type CustomMapApp, getCustomAppScheme } from './customMapApps';

export type MapAppOption = MapApp;

/** The apps on the phone that can lead the user to a place: those the device's map links know, then our own. */
export async function getAllAvailableMapApps(
  latitude: number,
  longitude: number,
  title?: string,
): Promise<MapAppOption[]> {
  const known = await mapLinks.installedApps({ latitude, longitude, title });
  // Results keep the order of the list, so the index below matches app to answer. A failed check
  // counts as not installed and doesn't sink the others.
  const installed = await Promise.all(CUSTOM_MAP_APPS.map(isInstalled));
  const custom = CUSTOM_MAP_APPS.filter((_, index) => installed[index]).map(({ id, name, address }) => ({
    id,
    name,
    icon: 0,
    open: () => openApp(name, address(latitude, longitude, title)),
  }));
  return [...known, ...custom];
}

async function isInstalled(app: CustomMapApp) {
  try {
    return await Linking.canOpenURL(getCustomAppScheme(app));
  } catch (error) {
    console.warn(`Error checking ${app.name}:`, error);
    return false;
  }
}

async function openApp(name: string, address: string) {
  // Throws rather than returning quietly, so the caller can tell that nothing opened.
  if (!(await Linking.canOpenURL(address))) throw new Error(`Cannot open ${name}`);
  await Linking.openURL(address);
}
