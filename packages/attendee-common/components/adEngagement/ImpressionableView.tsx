import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, Dimensions, View, type ViewInstance } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { IdentifierContext } from '../../navigation/IdentifierContext';
import { NativeNavigation } from '../../navigation/NativeNavigation';
import { EngagementAction } from './EngagementClient';
import type { EngagementMetadata } from './EngagementMetadata';
import { everySecond } from './everySecond';
import { ImpressionAreaContext, ImpressionCoverContext } from './ImpressionAreaView';
import { measureInWindow, type Rect } from './measureInWindow';
import { useSendEngagement } from './useSendEngagement';

interface Props {
  metadata: EngagementMetadata;
  /** The share of the surface that must be visible. */
  percentage?: number;
  onImpression?: (metadata: EngagementMetadata) => void;
  children: ReactNode;
}

/** Reports a listing once the user has enough of it in view: once for each record in its list. */
export function ImpressionableView({ metadata, percentage = 0.25, onImpression, children }: Props) {
  const view = useRef<ViewInstance>(null);
  const send = useSendEngagement();
  const area = use(ImpressionAreaContext);
  const cover = use(ImpressionCoverContext);
  const [ownReported] = useState(() => new WeakSet<EngagementMetadata>());
  const reported = area?.reported ?? ownReported;
  const root = use(SafeAreaFrameContext);
  const screen = use(NavigationContext);
  const identifier = use(IdentifierContext);

  /** What lies behind an open search, another screen, another tab or another app keeps its place in the window. */
  const isCovered = () =>
    AppState.currentState === 'background' ||
    NativeNavigation.isHidden(identifier) ||
    screen?.isFocused() === false ||
    cover?.current === true;

  const check = useEffectEvent((onSeen: () => void) => {
    const isSeen = (frame: Rect, within: Rect) => visibleShare(frame, within) >= percentage;
    if (!view.current || isCovered()) return;
    measureInWindow(view.current, frame => {
      if (!isSeen(frame, root ?? { x: 0, y: 0, ...Dimensions.get('window') })) return;
      if (area?.view.current) measureInWindow(area.view.current, within => isSeen(frame, within) && onSeen());
      else onSeen();
    });
  });

  const report = useEffectEvent(() => {
    reported.add(metadata);
    send(EngagementAction.IMPRESSION, metadata);
    onImpression?.(metadata);
  });

  // Only another record starts the wait again. If each render did, it would never end while a list renders its cards.
  useEffect(() => {
    if (reported.has(metadata)) return;
    let isOver = false;
    function end() {
      isOver = true;
      stop();
    }
    const stop = everySecond(() =>
      check(() => {
        // The phone can take longer to measure than the view is there.
        if (isOver) return;
        end();
        report();
      }),
    );
    return end;
  }, [reported, metadata]);

  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}

/** The part of the frame's surface that lies inside the area, from 0 to 1. A frame without a surface shows nothing. */
function visibleShare(frame: Rect, area: Rect): number {
  const width = overlap(frame.x, frame.width, area.x, area.width);
  const height = overlap(frame.y, frame.height, area.y, area.height);
  return width > 0 && height > 0 ? (width * height) / (frame.width * frame.height) : 0;
}

const overlap = (start: number, length: number, otherStart: number, otherLength: number) =>
  Math.min(start + length, otherStart + otherLength) - Math.max(start, otherStart);
