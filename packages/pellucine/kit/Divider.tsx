/*
 * A native view styled as `Divider`, with an optional orientation.
 */
import { View } from 'react-native';
import { styled } from './styled/styled';

export const Divider = styled<typeof View, { orientation?: 'horizontal' | 'vertical' }>(View, 'Divider');
