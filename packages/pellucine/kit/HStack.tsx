import { View } from 'react-native';
import { styled } from './styled/styled';
import type { StackVariants } from './VStack';

/** Lays its children out in a row. */
export const HStack = styled<typeof View, StackVariants>(View, 'HStack');
