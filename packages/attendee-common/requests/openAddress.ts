import { Linking } from 'react-native';
import { leaveOnce } from '../navigation/leaveOnce';

/** Opens an untrusted URL. Only http and https are allowed, plus the schemes that the caller names. */
export async function openAddress(url: string, ...extraSchemes: string[]): Promise<void> {
  if (!mayOpen(url, ...extraSchemes)) throw new Error('This kind of address is not opened');
  await leaveOnce([url], () => Linking.openURL(url));
}

export function mayOpen(url: string, ...extraSchemes: string[]): boolean {
  return /^https?:\/\//i.test(url) || extraSchemes.some(scheme => url.toLowerCase().startsWith(`${scheme}:`));
}
