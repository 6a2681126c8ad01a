import type { ImageSourcePropType } from 'react-native';

/** One of the pictures, each as likely as the others. */
export function getRandomPlaceholderImage(pictures: Record<string, ImageSourcePropType>) {
  const all = Object.values(pictures);
  return all[Math.floor(Math.random() * all.length)] as ImageSourcePropType;
}
