import type { PickedImage, PickedImages } from 'attendee-common';
import { phonePlatform } from './phone';

/** Takes a file of this computer for the photo. */
export function pickImage(maxSide: number, capture?: 'environment'): Promise<PickedImages> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept: 'image/*', hidden: true });
  if (capture) input.setAttribute('capture', capture);
  document.body.append(input);
  return new Promise<PickedImages>(resolve => {
    input.addEventListener('cancel', () => resolve({ didCancel: true }));
    input.addEventListener('change', () => resolve(picked(input.files?.[0], maxSide)));
    input.click();
  }).finally(() => input.remove());
}

async function picked(file: File | undefined, maxSide: number): Promise<PickedImages> {
  if (!file) return { didCancel: true };
  if (!file.type.startsWith('image/'))
    return { errorCode: 'others', errorMessage: 'The file is not an image' };
  // iOS leaves a GIF as it is.
  const isKept = phonePlatform === 'ios' && file.type === 'image/gif';
  const data = isKept ? file : await compress(file, maxSide);
  return { assets: [{ uri: URL.createObjectURL(data), ...nameAndType(file.name, data.type) }] };
}

/** A PNG stays one, and everything else becomes a JPEG. */
async function compress(file: File, maxSide: number): Promise<Blob> {
  const image = await createImageBitmap(file);
  const scale = Math.min(1, maxSide / Math.max(image.width, image.height));
  const canvas = new OffscreenCanvas(Math.floor(image.width * scale), Math.floor(image.height * scale));
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas.convertToBlob({ type: file.type === 'image/png' ? file.type : 'image/jpeg', quality: 0.8 });
}

/** iOS gives the copy a name of its own, and calls a JPEG a "jpg". */
function nameAndType(fileName: string, type: string): PickedImage {
  if (phonePlatform === 'android') return { type, fileName };
  const kind = type.replace('image/', '').replace('jpeg', 'jpg');
  return { type: `image/${kind}`, fileName: `${crypto.randomUUID().toUpperCase()}.${kind}` };
}
