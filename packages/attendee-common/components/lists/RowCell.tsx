import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useHasMoved } from './MovedRows';

interface Props extends ViewProps {
  index?: number;
  ref?: Ref<View>;
}

/** FlashList's row container. It takes no touches while its row has just moved into the place of another. */
export function RowCell(props: Props) {
  const hasMoved = useHasMoved(props.index ?? 0);
  return (
    <View
      // A flattened cell would get its native view back, and all of the row moved into it, with each change of the style.
      collapsable={false}
      {...props}
      style={hasMoved ? [props.style, styles.untouchable] : props.style}
    />
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
