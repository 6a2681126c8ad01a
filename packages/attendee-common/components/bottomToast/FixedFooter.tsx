import { useIsFocused } from '@react-navigation/native';
import { useToastFooter } from 'pellucine';
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

/** Holds buttons that stay at the lower edge of a screen's safe area, or above the keyboard. Toasts don't cover them. */
export function FixedFooter(props: Omit<ViewProps, 'onLayout'>) {
  const [height, setHeight] = useState(0);
  useToastFooter(useIsFocused() ? height : 0);
  return <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}
