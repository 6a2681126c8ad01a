/*
 * Builds see-through colours by appending a two-digit alpha to scale colours of the form #rrggbb.
 * Keys join the base and the percentage, and upTo95 adds one nearly opaque form to the nine
 * tenths.
 */
import { colorScales } from './colorScales';

const { gray, blue, red, green, orange } = colorScales;

const tenths = [10, 20, 30, 40, 50, 60, 70, 80, 90];
const upTo95 = [...tenths, 95];

/** See-through forms of some scale colours. Orange is built on its 400 step, the other hues on 500. */
export const opacitySets = {
  white: opacitySet('white', gray.white, upTo95),
  'gray-100': opacitySet('gray-100', gray['gray-100'], upTo95),
  'gray-500': opacitySet('gray-500', gray['gray-500'], tenths),
  'gray-900': opacitySet('gray-900', gray['gray-900'], upTo95),
  black: opacitySet('black', gray.black, tenths),
  blue: opacitySet('blue-500', blue['blue-500'], tenths),
  red: opacitySet('red-500', red['red-500'], tenths),
  green: opacitySet('green-500', green['green-500'], tenths),
  orange: opacitySet('orange-400', orange['orange-400'], tenths),
  'gray-800': opacitySet('gray-800', gray['gray-800'], upTo95),
};

function opacitySet(base: string, color: string, percentages: number[]): Record<string, string> {
  return Object.fromEntries(
    percentages.map(percentage => [`${base}-opacity-${percentage}`, color + alphaByte(percentage)]),
  );
}

/**
 * 10 gives 25.5, which rounds to 26 and reads 1a; 95 gives 242, or f2. Padding matters from 6
 * down, where a single digit would make the colour invalid.
 */
function alphaByte(percentage: number) {
  return Math.round((percentage * 255) / 100)
    .toString(16)
    .padStart(2, '0');
}
