/*
 * Dresses the sheet that a select opens. Most parts are the very objects of the action sheet or of
 * the shared sheet styles, so an edit there reaches both kinds of sheet; only the content and the
 * two texts are defined here.
 */
import type { ComponentStyle } from '../ComponentStyle';
import { ActionsheetBackdrop, ActionsheetDragIndicator, ActionsheetIcon } from './actionsheet';
import { sheet, sheetIndicatorWrapper, sheetItem, sheetList } from './sheet';

export const SelectActionsheet = sheet;
export const SelectActionsheetBackdrop = ActionsheetBackdrop;
export const SelectActionsheetIndicatorWrapper = sheetIndicatorWrapper;
export const SelectActionsheetDragIndicator = ActionsheetDragIndicator;
export const SelectActionsheetItem = sheetItem;
export const SelectActionsheetIcon = ActionsheetIcon;
/**
 * The flat, scrolling, sectioned and virtualized lists share one object: full width, with a height
 * that follows the content.
 */
export const SelectActionsheetFlatList = sheetList;
export const SelectActionsheetScrollView = sheetList;
export const SelectActionsheetSectionList = sheetList;
export const SelectActionsheetVirtualizedList = sheetList;

/**
 * Only the top corners are rounded, as the sheet lies against the bottom edge. The section
 * header's background repeats the content's colour in light and dark, so the two must change
 * together to keep blending.
 */
export const SelectActionsheetContent = {
  base: {
    alignItems: 'center',
    borderTopLeftRadius: '$xl',
    borderTopRightRadius: '$xl',
    maxHeight: '70%',
    padding: '$2',
    pointerEvents: 'auto',
    backgroundColor: '$backgroundLight0',
    _sectionHeaderBackground: { backgroundColor: '$backgroundLight0' },
    _dark: {
      backgroundColor: '$backgroundDark900',
      _sectionHeaderBackground: { backgroundColor: '$backgroundDark900' },
    },
  },
  defaultProps: { hardShadow: '5' },
} satisfies ComponentStyle;

export const SelectActionsheetItemText = {
  base: {
    marginHorizontal: '$2',
    fontSize: '$md',
    fontFamily: '$regular',
    lineHeight: '$md',
    color: '$textLight700',
    _dark: { color: '$textDark200' },
  },
} satisfies ComponentStyle;

export const SelectActionsheetSectionHeaderText = {
  base: {
    color: '$textLight500',
    fontSize: '$sm',
    fontFamily: '$bold',
    lineHeight: '$xs',
    textTransform: 'uppercase',
    padding: '$3',
    _dark: { color: '$textDark400' },
  },
} satisfies ComponentStyle;
