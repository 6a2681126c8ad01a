/** The point to keep in view, in fractions of the picture's width and height. */
export interface FocalPoint {
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

/** Where and how large a picture is drawn so that it covers the frame and cuts least around the focal point. */
export function cropAround({ x, y }: FocalPoint, frame: Size, aspectRatio = 0) {
  const ratio = aspectRatio > 0 ? aspectRatio : 2;
  const isWider = ratio >= frame.width / frame.height;
  const width = isWider ? frame.height * ratio : frame.width;
  const height = isWider ? frame.height : frame.width / ratio;
  return { width, height, left: (frame.width - width) * x, top: (frame.height - height) * y };
}
