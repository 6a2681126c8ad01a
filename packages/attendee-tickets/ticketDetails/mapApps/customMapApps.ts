import { Platform } from 'react-native';

/** A ride or transit app that the device's map links don't know. */
export interface CustomMapApp {
  id: string;
  name: string;
  /** An address that only this app opens. The host application must declare it to be allowed to ask. */
  scheme: string;
  iosScheme?: string;
  androidScheme?: string;
  /** Opens the app with the place as the way's end. */
  address(latitude: number, longitude: number, title?: string): string;
}

export const CUSTOM_MAP_APPS: readonly CustomMapApp[] = [
  {
    id: 'bolt',
    name: 'Bolt',
    scheme: 'bolt://',
    address: (latitude, longitude) => `bolt://setPickup?drop_lat=${latitude}&drop_lng=${longitude}`,
  },
  {
    id: 'cabify',
    name: 'Cabify',
    scheme: 'cabify://',
    address: (latitude, longitude, title) =>
      `cabify://rides/new?dropoff[latitude]=${latitude}&dropoff[longitude]=${longitude}${named('dropoff[name]', title)}`,
  },
  {
    id: 'fahrinfo',
    name: 'Fahrinfo',
    scheme: 'fahrinfo://',
    address: (latitude, longitude, title) =>
      `fahrinfo://route?to_lat=${latitude}&to_lon=${longitude}${named('to_name', title)}`,
  },
  {
    id: 'freenow',
    name: 'FREE NOW',
    scheme: 'freenow://',
    address: (latitude, longitude) =>
      `freenow://ride?dropoff_latitude=${latitude}&dropoff_longitude=${longitude}`,
  },
  {
    id: 'kapten',
    name: 'Kapten',
    scheme: 'kapten://',
    address: (latitude, longitude) =>
      `kapten://ride?destination_lat=${latitude}&destination_lng=${longitude}`,
  },
];

export const getCustomAppScheme = ({ scheme, iosScheme, androidScheme }: CustomMapApp): string =>
  Platform.select({ ios: iosScheme, android: androidScheme }) ?? scheme;

const named = (parameter: string, title: string | undefined) =>
  title ? `&${parameter}=${encodeURIComponent(title)}` : '';
