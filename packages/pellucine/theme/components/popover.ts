/*
 * Holds the looks of popovers, menus and tooltips as plain style objects, whose values are mostly
 * token names such as `$md`. One raised surface with its way of appearing is spread into both the
 * popover's content and the menu, so the two open alike. The header, the close button and the
 * footer are the dialog's own objects under other names.
 */
import type { ComponentStyle } from '../ComponentStyle';
import { ModalCloseButton, ModalFooter, ModalHeader } from './dialog';
import { appearing, coveringParent, fadingTo } from './motion';

/**
 * Spreads are shallow: an `:animate` written after this one in `Menu` would replace the whole
 * entry, scale included, not merge with it.
 */
const floating = {
  ...appearing,
  borderRadius: '$md',
  backgroundColor: '$bgLightRaised',
};

/**
 * The sizes change only the `_content` entry: `md` caps it at 320 and leaves the actual width
 * open, while `full` sets a width and no cap.
 */
export const Popover = {
  base: { width: '$full', height: '$full' },
  variants: {
    size: {
      xs: { _content: { maxWidth: 240 } },
      sm: { _content: { maxWidth: 280 } },
      md: { _content: { maxWidth: 320 } },
      lg: { _content: { maxWidth: 400 } },
      full: { _content: { width: '$full' } },
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

/** Takes the taps beside the popover; what is open there stays in plain sight. */
export const PopoverBackdrop = {
  base: { ...coveringParent, ...fadingTo(0.1), backgroundColor: '$bgLightScrim' },
} satisfies ComponentStyle;

export const PopoverContent = {
  base: floating,
  defaultProps: { softShadow: '3' },
} satisfies ComponentStyle;

export const PopoverArrow = {
  base: { position: 'absolute', width: '$3', height: '$3', backgroundColor: '$bgLightRaised' },
} satisfies ComponentStyle;

/**
 * The same object as in the dialog, so a change there shows in popovers too.
 */
export const PopoverHeader = ModalHeader;
export const PopoverCloseButton = ModalCloseButton;
export const PopoverFooter = ModalFooter;
export const PopoverBody = {
  base: { paddingHorizontal: '$4', paddingVertical: '$3' },
} satisfies ComponentStyle;

export const Menu = {
  base: { ...floating, minWidth: 160, paddingVertical: '$1' },
  defaultProps: { softShadow: '3' },
} satisfies ComponentStyle;

/**
 * Has no fade, unlike the popover's backdrop, because a transparent layer shows nothing that could
 * fade.
 */
export const MenuBackdrop = {
  base: { ...coveringParent, backgroundColor: 'transparent' },
} satisfies ComponentStyle;

export const MenuItem = {
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    minHeight: '$11',
    paddingHorizontal: '$4',
    paddingVertical: '$2',
    ':hover': { backgroundColor: '$lightActionPressFill' },
    ':active': { backgroundColor: '$lightActionPressFill' },
    ':focus': { backgroundColor: '$lightActionPressFill' },
    ':disabled': { opacity: 0.4 },
  },
} satisfies ComponentStyle;

export const MenuLabel = {
  base: { color: '$fgLightBase', fontFamily: '$regular', props: { size: 'md' } },
} satisfies ComponentStyle;

export const Tooltip = { base: { width: '$full', height: '$full' } } satisfies ComponentStyle;

export const TooltipContent = {
  base: {
    ...appearing,
    paddingHorizontal: '$3',
    paddingVertical: '$2',
    borderRadius: '$sm',
    backgroundColor: '$bgLightInverseBase',
  },
  defaultProps: { hardShadow: '2' },
} satisfies ComponentStyle;

export const TooltipText = {
  base: { color: '$red400', fontFamily: '$regular' },
} satisfies ComponentStyle;
