/*
 * Puts the safe area library's view through `styled` under 'SafeAreaView'.
 */
import { SafeAreaView as NativeSafeAreaView } from 'react-native-safe-area-context';
import { styled } from './styled/styled';

export const SafeAreaView = styled(NativeSafeAreaView, 'SafeAreaView');
