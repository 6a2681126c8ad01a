/*
 * A native view styled as `Center`; it adds no variants.
 */
import { View } from 'react-native';
import { styled } from './styled/styled';

export const Center = styled(View, 'Center');
