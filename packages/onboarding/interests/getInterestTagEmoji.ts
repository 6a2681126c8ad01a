/** For a category's id; some have none. */
export const getInterestTagEmoji = (tagId: string): string | undefined => EMOJIS[tagId];

/**
 * Declared below its reader, which is fine because it is read only when that is called. The id
 * '103' gives '🎵'.
 */
const EMOJIS: Record<string, string | undefined> = {
  101: '📈',
  102: '🧪',
  103: '🎵',
  104: '🎥',
  105: '🎭',
  106: '🛍️',
  107: '❤️',
  108: '⚽️',
  109: '🏖️',
  110: '🍕',
  111: '🎗️',
  112: '🏛️',
  113: '🌎',
  114: '✨',
  115: '📚',
  116: '🎃',
  117: '🏡',
  118: '🚗',
  119: '🎮',
  120: '🎓',
};
