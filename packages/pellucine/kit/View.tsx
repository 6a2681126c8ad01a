/*
 * Puts React Native's plain view through `styled` under 'View'.
 */
import { View as NativeView } from 'react-native';
import { styled } from './styled/styled';

export const View = styled(NativeView, 'View');
