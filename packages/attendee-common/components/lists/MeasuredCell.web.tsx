import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

/** In a browser FlashList reads the size from the element itself, so the ref must be the view's. */
export function MeasuredCell({ ref, style, onLayout, children }: ViewProps & { ref?: Ref<View> }) {
  return (
    <View ref={ref} onLayout={onLayout} style={[style, { width: '100%' }]}>
      {children}
    </View>
  );
}
