import {
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  use,
  useEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View, type ViewInstance, type ViewProps } from 'react-native';
import { SafeAreaFrameContext, useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { initialSafeArea } from '../host/LayerArea';
import { MovingView } from '../MovingView';
import { Overlay, type OverlayProps } from '../Overlay';
import type { Motion } from '../useMotion';
import { measureInLayer } from './measureInLayer';
import { type Placement, placeBeside, type Rect, type Size, type Wish } from './placeBeside';

/** What the trigger puts on the control that opens the overlay. */
interface TriggerProps {
  ref: Ref<ViewInstance>;
  onPress: () => void;
  'aria-expanded': boolean;
}

export interface FloatingProps extends OverlayProps {
  /** Renders the control that the overlay stands beside, with these props on it. */
  trigger: (props: TriggerProps) => ReactNode;
  /** A press on the trigger. Without `isOpen` the overlay then opens by itself. */
  onOpen?: () => void;
  placement?: Placement;
  offset?: number;
}

/** A trigger, and the overlay that opens beside it. */
export function Floating({
  trigger,
  isOpen: isOpenByCaller,
  onOpen,
  onClose,
  placement = 'bottom',
  offset = 4,
  ...props
}: FloatingProps) {
  const origin = useRef<ViewInstance>(null);
  const root = use(SafeAreaFrameContext) ?? initialSafeArea.frame;
  const [isOpenByItself, setOpen] = useState(false);
  const isOpen = isOpenByCaller ?? isOpenByItself;

  function open() {
    setOpen(true);
    onOpen?.();
  }

  function close() {
    setOpen(false);
    onClose?.();
  }

  return (
    <>
      {trigger({ ref: origin, onPress: isOpen ? close : open, 'aria-expanded': isOpen })}
      <Place value={{ origin, root, placement, offset }}>
        <Overlay isOpen={isOpen} onClose={close} returnFocusTo={origin} {...props} />
      </Place>
    </>
  );
}

const Place = createContext<(Wish & { origin: RefObject<ViewInstance | null>; root: Rect }) | null>(null);

/** The content of a floating overlay, beside the trigger and always on the screen. */
export function FloatingPanel({ motion, ...props }: ViewProps & { motion?: Motion }) {
  const place = use(Place);
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();
  const [trigger, setTrigger] = useState<Rect>();
  const [size, setSize] = useState<Size>();
  const bounds = {
    x: insets.left + margin,
    y: insets.top + margin,
    width: frame.width - insets.left - insets.right - 2 * margin,
    height: frame.height - insets.top - insets.bottom - 2 * margin,
  };

  useEffect(() => {
    if (place?.origin.current) measureInLayer(place.origin.current, place.root, setTrigger);
  }, [place?.origin, place?.root]);

  return (
    <View
      style={[
        styles.box,
        { maxWidth: bounds.width, maxHeight: bounds.height },
        place && trigger && size ? placeBeside(trigger, size, bounds, place) : styles.unplaced,
      ]}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      <MovingView motion={motion} {...props} />
    </View>
  );
}

/** Between the content and the edge of the screen. */
const margin = 8;

const styles = StyleSheet.create({
  box: { position: 'absolute' },
  unplaced: { opacity: 0 },
});
