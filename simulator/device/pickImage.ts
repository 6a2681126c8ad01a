import type { PickedImage, PickedImages } from 'attendee-common';
import { phonePlatform } from './phone';

/** Takes a file of this computer for the photo. */
export function pickImage(capture?: 'environment'): Promise<PickedImages> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept: 'image/*', hidden: true });
  if (capture) input.setAttribute('capture', capture);
  document.body.append(input);
  return new Promise<PickedImages>(resolve => {
    input.addEventListener('cancel', () => resolve({ didCancel: true }));
    input.addEventListener('change', () => resolve(picked(input.files?.[0])));
    input.click();
  }).finally(() => input.remove());
}

function picked(file: File | undefined): PickedImages {
  if (!file) return { didCancel: true };
  if (!file.type.startsWith('image/'))
    return { errorCode: 'others', errorMessage: 'The file is not an image' };
  return { assets: [{ uri: URL.createObjectURL(file), ...nameAndType(file) }] };
}

/** iOS gives the copy a name of its own, and calls everything but PNG and GIF a "jpg". */
function nameAndType({ name, type }: File): PickedImage {
  if (phonePlatform === 'android') return { type, fileName: name };
  const kind = /png|gif/.exec(type)?.[0] ?? 'jpg';
  return { type: `image/${kind}`, fileName: `${crypto.randomUUID().toUpperCase()}.${kind}` };
}
