/*
 * Collects the packaged placeholder patterns in two shapes, each passed through packagedPicture so
 * that it works as an image source on a phone and in a browser.
 */
import { packagedPicture } from './packagedPicture';
import landscapeBlue from './qv_default_image_pattern_landscape_blue.png';
import landscapePink from './qv_default_image_pattern_landscape_pink.png';
import landscapeYellow from './qv_default_image_pattern_landscape_yellow.png';
import squareBlue from './qv_default_image_pattern_square_blue.png';
import squarePink from './qv_default_image_pattern_square_pink.png';
import squareYellow from './qv_default_image_pattern_square_yellow.png';

export const SquarePlaceholderImageAsset = {
  blue: packagedPicture(squareBlue),
  pink: packagedPicture(squarePink),
  yellow: packagedPicture(squareYellow),
};

/**
 * Has the same colour keys as the square set, so one key picks matching pictures from both.
 */
export const LandscapePlaceholderImageAsset = {
  blue: packagedPicture(landscapeBlue),
  pink: packagedPicture(landscapePink),
  yellow: packagedPicture(landscapeYellow),
};
