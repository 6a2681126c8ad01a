import { View } from 'react-native';
import { styled } from './styled/styled';

export type Space = 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl' | '3xl' | '4xl';

export interface StackVariants {
  /** The gap between the children. */
  space?: Space;
  reversed?: boolean;
}

/** Lays its children out in a column. */
export const VStack = styled<typeof View, StackVariants>(View, 'VStack');
