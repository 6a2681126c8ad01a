/** Part of a row's key, so that an event whose picture arrives with its details gets a fresh card. */
export const getImageKey = (imageUrl?: string) =>
  imageUrl ? `_img_${imageUrl.slice(-30).replace(/[^a-zA-Z0-9]/g, '')}` : '_noimg';
