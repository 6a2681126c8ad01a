import type { ComponentStyle } from '../ComponentStyle';
import { coveringParent, fadingTo } from './motion';
import { sheet, sheetIndicatorWrapper, sheetItem, sheetList } from './sheet';

export const Actionsheet = sheet;

export const ActionsheetBackdrop = {
  base: {
    ...coveringParent,
    ...fadingTo(0.5),
    backgroundColor: '$bgLightScrim',
    _dark: { backgroundColor: '$bgDarkBase' },
  },
} satisfies ComponentStyle;

export const ActionsheetContent = {
  base: {
    alignItems: 'center',
    borderTopLeftRadius: '$xl',
    borderTopRightRadius: '$xl',
    height: '$full',
    padding: '$2',
    backgroundColor: '$bgLightBase',
    _sectionHeaderBackground: { backgroundColor: '$bgLightBase' },
    _dark: {
      backgroundColor: '$bgDarkBase',
      _sectionHeaderBackground: { backgroundColor: '$bgDarkBase' },
    },
  },
  defaultProps: { hardShadow: '5' },
} satisfies ComponentStyle;

export const ActionsheetIndicatorWrapper = sheetIndicatorWrapper;

export const ActionsheetDragIndicator = {
  base: {
    height: '$1',
    width: '$16',
    borderRadius: '$full',
    backgroundColor: '$lightActionBase',
    _dark: { backgroundColor: '$darkActionBase' },
  },
} satisfies ComponentStyle;

export const ActionsheetItem = sheetItem;

const foreground = { color: '$fgLightBase', _dark: { color: '$fgDarkBase' } };

export const ActionsheetIcon = {
  base: { ...foreground, props: { size: 'sm' } },
} satisfies ComponentStyle;

export const ActionsheetItemText = {
  base: { ...foreground, marginHorizontal: '$2', props: { size: 'md' } },
} satisfies ComponentStyle;

export const ActionsheetSectionHeaderText = {
  base: { ...foreground, textTransform: 'uppercase', padding: '$3', props: { size: 'xs' } },
} satisfies ComponentStyle;

export const ActionsheetFlatList = sheetList;
export const ActionsheetScrollView = sheetList;
export const ActionsheetSectionList = sheetList;
export const ActionsheetVirtualizedList = sheetList;
