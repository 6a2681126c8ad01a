import type { ImageSourcePropType } from 'react-native';

/** An imported picture as an image source. In a browser the import yields a bare address. */
export function packagedPicture(picture: ImageSourcePropType | string): ImageSourcePropType {
  return typeof picture === 'string' ? { uri: picture } : picture;
}
