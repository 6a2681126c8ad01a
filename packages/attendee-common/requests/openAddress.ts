import { Linking } from 'react-native';

type FurtherScheme = 'mailto' | 'tel';

/** Opens an address that came from outside. Only the web, and mail or telephone where they are meant, are opened. */
export async function openAddress(address: string, ...further: FurtherScheme[]): Promise<void> {
  if (!mayOpen(address, ...further)) throw new Error('This kind of address is not opened');
  await Linking.openURL(address);
}

export function mayOpen(address: string, ...further: FurtherScheme[]): boolean {
  return (
    /^https?:\/\//i.test(address) || further.some(scheme => address.toLowerCase().startsWith(`${scheme}:`))
  );
}
