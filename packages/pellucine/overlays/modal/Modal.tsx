/*
 * Shows a dialog in the middle of the screen, above the keyboard. The root is an overlay with a
 * scope, and the content takes its part from that scope, so it belongs inside the root. A body
 * that is too high for the dialog scrolls.
 */
import { ScrollView, type ScrollViewProps, StyleSheet, type ViewProps } from 'react-native';
import { createScope, styled } from '../../kit/styled/styled';
import { Backdrop } from '../Backdrop';
import { MovingView } from '../MovingView';
import { Overlay } from '../Overlay';
import { useKeyboardOverlap } from '../useKeyboardOverlap';
import type { Motion } from '../useMotion';

interface ModalVariants {
  size?: 'xs' | 'sm' | 'md' | 'lg' | 'full';
}

const ModalScope = createScope();

export const Modal = styled<typeof Overlay, ModalVariants>(Overlay, 'Modal', { scope: ModalScope });

export const ModalBackdrop = styled(Backdrop, 'ModalBackdrop', { animated: true });

export const ModalContent = styled(ModalBox, 'ModalContent', {
  part: [ModalScope, '_content'],
  animated: true,
});

/** Stands in the middle of what the keyboard leaves free. */
function ModalBox({ style, ...props }: ViewProps & { motion?: Motion }) {
  const marginBottom = useKeyboardOverlap();
  // The margin stands last, so it wins over a bottom margin in the given style.
  return <MovingView role="dialog" {...props} style={[style, { marginBottom }]} />;
}

export const ModalBody = styled(Body, 'ModalBody');

/** Scrolls what is higher than the screen. */
function Body({ style, ...props }: ScrollViewProps) {
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      {...props}
      style={styles.body}
      contentContainerStyle={style}
    />
  );
}

/**
 * A ScrollView grows by default, which would stretch a short dialog.
 */
const styles = StyleSheet.create({ body: { flexGrow: 0 } });
