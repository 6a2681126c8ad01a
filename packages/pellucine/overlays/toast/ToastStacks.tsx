/*
 * Lays a host's toasts over its content, in one stack for each placement in use, and keeps a
 * closed toast mounted while it moves out. Once `isLeaving` is set, the toast leaves the flow of
 * its stack and `Presence` is told to end. When the content unmounts, `onGone` reports the id, so
 * that the host's store can drop the toast.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LayerArea } from '../host/LayerArea';
import { MovingView } from '../MovingView';
import { Presence } from '../Presence';
import { useKeyboardOverlap } from '../useKeyboardOverlap';
import type { ShownToast } from './createToasts';

interface ToastStacksProps {
  shown: readonly ShownToast[];
  /** Of the screen's fixed buttons, which stay in reach below the toasts. */
  footerHeight: number;
  /** A closed toast has moved out. */
  onGone: (id: string) => void;
}

/** The toasts of a host, those of each placement one above the other. */
export function ToastStacks({ shown, footerHeight, onGone }: ToastStacksProps) {
  // A placement without toasts gets no stack. The set keeps the order in which placements first
  // appear.
  const placements = [...new Set(shown.map(toast => toast.placement))];
  return (
    <View style={styles.host}>
      <LayerArea>
        {placements.map(placement => (
          <Stack
            key={placement}
            toasts={shown.filter(toast => toast.placement === placement)}
            placement={placement}
            footerHeight={footerHeight}
            onGone={onGone}
          />
        ))}
      </LayerArea>
    </View>
  );
}

interface StackProps {
  toasts: ShownToast[];
  placement: ShownToast['placement'];
  footerHeight: number;
  onGone: ToastStacksProps['onGone'];
}

function Stack({ toasts, placement, footerHeight, onGone }: StackProps) {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardOverlap();
  // One toast that avoids the keyboard lifts its whole stack, as they share the padding. The
  // larger of inset and overlap counts, not their sum: 34 and 300 give 300.
  const covered = toasts.some(toast => toast.avoidKeyboard) ? keyboard : 0;
  // "bottom" has no second word, so `side` is undefined and the stack is centred; "top left" sets
  // both.
  const [edge, side] = placement.split(' ');
  return (
    <View
      style={[
        styles.stack,
        {
          justifyContent: edge === 'top' ? 'flex-start' : 'flex-end',
          alignItems: side ? (side === 'left' ? 'flex-start' : 'flex-end') : 'center',
          paddingTop: insets.top,
          paddingBottom: Math.max(insets.bottom, covered),
        },
      ]}
    >
      {toasts.map(toast => (
        <Toast key={toast.id} toast={toast} onGone={() => onGone(toast.id)} />
      ))}
      {/* It gives way where a toast would leave the screen at the top. */}
      <View style={{ height: footerHeight, flexShrink: 1, pointerEvents: 'none' }} />
    </View>
  );
}

/** A closed toast fades where it is, while the others already take its place. */
function Toast({ toast, onGone }: { toast: ShownToast; onGone: () => void }) {
  // The last measured place in the stack. An absolutely positioned toast no longer gets one from
  // its siblings, so this holds it where it was.
  const [top, setTop] = useState(0);
  // With "box-none" the wrapper itself lets touches through, but the control inside gets them. A
  // toast on its way out takes none, so its control can't be pressed during the fade.
  const pointerEvents = toast.hasControl && !toast.isLeaving ? 'box-none' : 'none';
  return (
    <View
      style={[
        styles.toast,
        { pointerEvents },
        toast.containerStyle,
        toast.isLeaving && { position: 'absolute', top },
      ]}
      onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}
    >
      <Presence isShown={!toast.isLeaving}>
        <Content pointerEvents={pointerEvents} onGone={onGone}>
          {toast.render({ id: toast.id })}
        </Content>
      </Presence>
    </View>
  );
}

interface ContentProps extends Pick<ViewProps, 'pointerEvents' | 'children'> {
  onGone: () => void;
}

function Content({ pointerEvents, onGone, children }: ContentProps) {
  const tellGone = useEffectEvent(onGone);
  // The cleanup calls the latest `onGone`, though the effect never runs again for a new one. A
  // toast shown again under its id stays, since `drop` removes only those still leaving.
  useEffect(() => () => tellGone(), []);
  return (
    <MovingView motion={rising} pointerEvents={pointerEvents}>
      {children}
    </MovingView>
  );
}

const rising = {
  initial: { opacity: 0, transform: [{ translateY: 16 }] },
  animate: { opacity: 1, transform: [{ translateY: 0 }] },
  exit: { opacity: 0, transform: [{ translateY: 0 }] },
};

/**
 * Host and stack fill their whole area, so without "box-none" they would keep touches from the
 * screen below.
 */
const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  stack: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  toast: { maxWidth: '100%' },
});
