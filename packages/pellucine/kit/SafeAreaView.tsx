import { use } from 'react';
import { View } from 'react-native';
import {
  SafeAreaView as NativeSafeAreaView,
  type NativeSafeAreaViewProps,
  SafeAreaInsetsContext,
} from 'react-native-safe-area-context';
import { styled } from './styled/styled';

export const SafeAreaView = styled(SafeArea, 'SafeAreaView');

/** Where nobody has measured the safe area, there is nothing to keep free of. */
function SafeArea({ edges, mode, ...props }: NativeSafeAreaViewProps) {
  if (!use(SafeAreaInsetsContext)) return <View {...props} />;
  return <NativeSafeAreaView edges={edges} mode={mode} {...props} />;
}
