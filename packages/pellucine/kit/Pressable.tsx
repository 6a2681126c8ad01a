/*
 * The native one under the same name, styled with `pressable` set.
 */
import { Pressable as NativePressable } from 'react-native';
import { styled } from './styled/styled';

export const Pressable = styled(NativePressable, 'Pressable', { pressable: true });
