/*
 * Puts React Native's scrolling container through `styled` under the name 'ScrollView'.
 */
import { ScrollView as NativeScrollView } from 'react-native';
import { styled } from './styled/styled';

export const ScrollView = styled(NativeScrollView, 'ScrollView');
