/*
 * A plain native view, styled under the name `Box`, without variants.
 */
import { View } from 'react-native';
import { styled } from './styled/styled';

export const Box = styled(View, 'Box');
