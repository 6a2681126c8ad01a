/*
 * Gives the sheet's parts their names in the theme. The panel and the handle get the snap points
 * and the means to close through context, so they belong inside the root. Long content goes into a
 * virtualized list, whose type is narrowed here so that its callbacks know the item.
 */
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { Pressable, Text, View, VirtualizedList, type VirtualizedListProps } from 'react-native';
import { type StyledProps, styled } from '../../kit/styled/styled';
import type { TextVariants } from '../../kit/Text';
import { Backdrop } from '../Backdrop';
import { Sheet, SheetHandle, SheetPanel } from './Sheet';

export const Actionsheet = styled(Sheet, 'Actionsheet');

export const ActionsheetBackdrop = styled(Backdrop, 'ActionsheetBackdrop', { animated: true });

export const ActionsheetContent = styled(SheetPanel, 'ActionsheetContent');

export const ActionsheetDragIndicatorWrapper = styled(SheetHandle, 'ActionsheetIndicatorWrapper');

export const ActionsheetDragIndicator = styled(View, 'ActionsheetDragIndicator');

export const ActionsheetItem = styled(Pressable, 'ActionsheetItem', {
  pressable: true,
  props: { accessibilityRole: 'button' },
});

export const ActionsheetItemText = styled<typeof Text, TextVariants>(Text, 'ActionsheetItemText', {
  on: 'Text',
});

/** A tap on a row counts at once, also while the keyboard is up. A list that fits leaves drags to the sheet. */
export const ActionsheetVirtualizedList = styled(
  VirtualizedList as ComponentType<VirtualizedListProps>,
  'ActionsheetVirtualizedList',
  {
    props: { keyboardShouldPersistTaps: 'handled', alwaysBounceVertical: false },
  },
) as <Item>(props: StyledProps<ComponentType<ListProps<Item>>, unknown>) => ReactNode;

/** React Native's own types leave the items open. */
interface ListProps<Item>
  extends Omit<VirtualizedListProps, 'data' | 'getItem' | 'keyExtractor' | 'renderItem'> {
  /**
   * The list never indexes this itself: it asks `getItemCount` for the length and `getItem` for
   * each row.
   */
  data: readonly Item[];
  getItem: (data: readonly Item[], index: number) => Item | undefined;
  /**
   * Without it the list takes an item's `key`, then its `id`, then the index, which ties a row's
   * state to its position.
   */
  keyExtractor?: (item: Item, index: number) => string;
  renderItem: (info: { item: Item; index: number }) => ReactElement;
}
