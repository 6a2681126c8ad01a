import {
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import {
  type HostInstance,
  Platform,
  Pressable,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewProps,
} from 'react-native';
import { controlJustPressed } from '../kit/latestPress';
import { pressJudge } from '../pressShield/PressJudge';
import { PressShield } from '../pressShield/PressShield';
import { PressShieldContext, type PressShieldHandle } from '../pressShield/PressShieldProps';
import { Layer } from './host/Layer';
import { Presence, usePresence } from './Presence';
import { useIsScreenInFront } from './useIsScreenInFront';

export interface OverlayProps extends ViewProps {
  isOpen?: boolean;
  /** Called on back, on Escape, on a tap beside the content, and when a sheet is dragged down. */
  onClose?: () => void;
  /** Whether a tap beside the content asks to close. */
  closeOnOverlayClick?: boolean;
  /** Gets the focus when the overlay closes, in place of the control that opened it. */
  returnFocusTo?: RefObject<ViewInstance | null>;
}

/**
 * What stands over the screen while it is open: its layer, its frame, and the way to close it.
 *
 * It lies in the phone's window, so while another screen or container is in front, it would cover that. It shows once the
 * user is back: on iOS with what they had entered, on Android afresh, where a window closes only by unmounting its content.
 */
export function Overlay({
  isOpen = false,
  onClose = doNothing,
  closeOnOverlayClick = true,
  returnFocusTo,
  style,
  ...props
}: OverlayProps) {
  const isScreenInFront = useIsScreenInFront();
  const pressBeside = closeOnOverlayClick ? onClose : doNothing;
  const isShown = isOpen && isScreenInFront;

  // Not the layer's: on Android it is mounted anew when it comes back with its screen.
  const opener = useRef<HostInstance>(undefined);
  useLayoutEffect(() => {
    opener.current = isOpen ? controlJustPressed() : undefined;
  }, [isOpen]);

  // Content that is shown at once runs its effects before this one.
  const hasWaited = useRef(false);
  useEffect(() => {
    hasWaited.current = isOpen;
  }, [isOpen]);

  return (
    <Presence isShown={isShown} isKept={Platform.OS === 'ios' ? isOpen : isShown}>
      <OverlayContext value={{ requestClose: onClose, pressBeside }}>
        <Layer onRequestClose={onClose} opener={opener} returnFocusTo={returnFocusTo}>
          <NewOverlayShield hasWaited={hasWaited}>
            <Pressable
              style={StyleSheet.absoluteFill}
              accessible={false}
              tabIndex={-1}
              onPress={pressBeside}
            />
            <View pointerEvents="box-none" {...props} style={[StyleSheet.absoluteFill, style]} />
          </NewOverlayShield>
        </Layer>
      </OverlayContext>
    </Presence>
  );
}

/**
 * A double tap neither answers the question that it has opened nor closes it, and presses nothing behind one that it has
 * closed. What the app opens by itself doesn't get the tap that was meant for the screen, nor does what has waited for its
 * screen: the press that has brought that back has opened nothing.
 */
function NewOverlayShield({ hasWaited, children }: { hasWaited: RefObject<boolean>; children: ReactNode }) {
  const { isShown } = usePresence();
  const shield = useRef<PressShieldHandle>(null);
  const shieldBehind = use(PressShieldContext);

  useEffect(() => {
    if (!isShown) return;
    shownOverlays.add(shield);
    const isOpenedByPress = !hasWaited.current && pressJudge.hasJustActed();
    shield.current?.contentChanged(isOpenedByPress ? 'opened' : 'appeared');
    return () => {
      shownOverlays.delete(shield);
      shieldBehind?.current?.contentChanged('replaced');
    };
  }, [isShown, hasWaited, shieldBehind]);

  return <PressShield ref={shield}>{children}</PressShield>;
}

const shownOverlays = new Set<object>();

/** Returns a function that tells whether an overlay lies over the screen of the component. */
export function useIsCovered() {
  const isInOverlay = use(OverlayContext) !== null;
  return () => !isInOverlay && shownOverlays.size > 0;
}

const doNothing = () => {};

interface OverlayState {
  requestClose: () => void;
  /** A tap on what lies beside the content. */
  pressBeside: () => void;
}

const OverlayContext = createContext<OverlayState | null>(null);

export function useOverlay() {
  const overlay = use(OverlayContext);
  if (!overlay) throw new Error('useOverlay must be used within an Overlay');
  return overlay;
}
