import jsQR from 'jsqr';
import { PNG } from 'pngjs';

/** What a scanner reads in a picture. */
export function readCode(picture: Buffer): string | undefined {
  const { data, width, height } = PNG.sync.read(picture);
  return jsQR(toBlackAndWhite(data), width, height)?.data;
}

/**
 * The decoder picks a threshold for each block of 8 pixels. In a full screenshot that makes it miss a clean
 * code, depending on how the picture lies on that grid. A screenshot is evenly lit, so one threshold does.
 */
function toBlackAndWhite(rgba: Buffer) {
  const pixels = new Uint8ClampedArray(rgba);
  for (let at = 0; at < pixels.length; at += 4) {
    const brightness = (rgba.readUInt8(at) + rgba.readUInt8(at + 1) + rgba.readUInt8(at + 2)) / 3;
    pixels.fill(brightness < 128 ? 0 : 255, at, at + 3);
  }
  return pixels;
}
