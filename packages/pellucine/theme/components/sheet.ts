/*
 * Holds the layout that both kinds of sheet share: the outer part fills its parent and pushes its
 * content to the bottom, where full-width rows and lists stack up.
 */
import type { ComponentStyle } from '../ComponentStyle';

/** Parts that the action sheet and the sheet of a select share. */
export const sheet = {
  base: { width: '$full', height: '$full', justifyContent: 'flex-end' },
} satisfies ComponentStyle;

export const sheetIndicatorWrapper = {
  base: { width: '$full', alignItems: 'center', paddingVertical: '$2' },
} satisfies ComponentStyle;

/**
 * The height is a minimum, so a row can grow with its text. Hovered, pressed and focused rows look
 * the same.
 */
export const sheetItem = {
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '$full',
    minHeight: '$11',
    padding: '$3',
    borderRadius: '$sm',
    ':hover': { backgroundColor: '$lightActionPressFill' },
    ':active': { backgroundColor: '$lightActionPressFill' },
    ':focus': { backgroundColor: '$lightActionPressFill' },
    ':disabled': { opacity: 0.4 },
  },
} satisfies ComponentStyle;

export const sheetList = { base: { width: '$full', height: 'auto' } } satisfies ComponentStyle;
