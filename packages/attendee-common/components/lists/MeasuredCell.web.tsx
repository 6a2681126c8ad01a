import type { Ref } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';

/** In a browser FlashList reads the size from the element itself, so the ref must be the view's. */
export function MeasuredCell({ ref, style, onLayout, children }: ViewProps & { ref?: Ref<ViewInstance> }) {
  return (
    <View ref={ref} onLayout={onLayout} style={[style, { width: '100%' }]}>
      {children}
    </View>
  );
}
