/*
 * A native view styled as `Card`, whose size and variant are optional.
 */
import { View } from 'react-native';
import { styled } from './styled/styled';

interface CardVariants {
  size?: 'sm' | 'md' | 'lg';
  variant?: 'elevated' | 'outline' | 'filled' | 'ghost';
}

export const Card = styled<typeof View, CardVariants>(View, 'Card');
