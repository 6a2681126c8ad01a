/*
 * Opens a dialog beside the control that triggers it. The content must stand inside the root,
 * which gives it both its scope and the trigger's place; without a place it stays invisible.
 */
import { View } from 'react-native';
import { createScope, styled } from '../../kit/styled/styled';
import { Backdrop } from '../Backdrop';
import { Floating, FloatingPanel } from './Floating';

interface PopoverVariants {
  size?: 'xs' | 'sm' | 'md' | 'lg' | 'full';
}

const PopoverScope = createScope();

export const Popover = styled<typeof Floating, PopoverVariants>(Floating, 'Popover', { scope: PopoverScope });

export const PopoverBackdrop = styled(Backdrop, 'PopoverBackdrop', { animated: true });

export const PopoverContent = styled(FloatingPanel, 'PopoverContent', {
  part: [PopoverScope, '_content'],
  animated: true,
  props: { role: 'dialog' },
});

export const PopoverBody = styled(View, 'PopoverBody');
