/*
 * Puts React Native's pull-to-refresh control through `styled` under the name 'RefreshControl'.
 */
import { RefreshControl as NativeRefreshControl } from 'react-native';
import { styled } from './styled/styled';

export const RefreshControl = styled(NativeRefreshControl, 'RefreshControl');
