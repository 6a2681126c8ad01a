import { type ComponentRef, type Ref, useCallback, useEffect, useImperativeHandle, useRef } from 'react';
import { AppState, findNodeHandle, requireNativeComponent, UIManager, type ViewProps } from 'react-native';

export interface VideoPlayer {
  pause: () => void;
  resume: () => void;
}

interface VideoProps {
  url: string;
  width: number;
  height: number;
  muted?: boolean;
  loop?: boolean;
}

interface Props extends VideoProps {
  /** Holds the player for as long as the video is there. */
  playerRef?: Ref<VideoPlayer>;
}

/** The host's player, which starts by itself. */
const NativeVideoView = requireNativeComponent<VideoProps & ViewProps>('VideoViewBridge');
type NativeVideo = ComponentRef<typeof NativeVideoView>;

/** Pauses while the user is away from the app, and then goes on unless it has been paused meanwhile. */
export function VideoView({ playerRef, ...video }: Props) {
  const view = useRef<NativeVideo>(null);
  const isPaused = useRef(false);
  const send = useCallback((isPausedNow?: boolean) => {
    isPaused.current = isPausedNow ?? isPaused.current;
    sendCommand(view.current, isPaused.current || AppState.currentState !== 'active' ? 'pause' : 'resume');
  }, []);

  useImperativeHandle(playerRef, () => ({ pause: () => send(true), resume: () => send(false) }), [send]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => send());
    return () => subscription.remove();
  }, [send]);

  return <NativeVideoView ref={view} {...video} style={{ width: video.width, height: video.height }} />;
}

function sendCommand(view: NativeVideo | null, command: keyof VideoPlayer) {
  if (!view) return;
  try {
    // The types know only the numbers that commands once had.
    UIManager.dispatchViewManagerCommand(findNodeHandle(view) as number, command as never, []);
  } catch (error) {
    console.error(`Failed to dispatch command ${command}`, error);
  }
}
