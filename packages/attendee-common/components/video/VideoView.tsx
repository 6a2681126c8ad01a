import { type ComponentRef, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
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
  const isPlaying = useRef(true);

  useImperativeHandle(
    playerRef,
    () => ({
      pause() {
        isPlaying.current = false;
        sendCommand(view.current, 'pause');
      },
      resume() {
        isPlaying.current = true;
        sendCommand(view.current, AppState.currentState === 'active' ? 'resume' : 'pause');
      },
    }),
    [],
  );
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (isPlaying.current) sendCommand(view.current, state === 'active' ? 'resume' : 'pause');
    });
    return () => subscription.remove();
  }, []);

  return <NativeVideoView ref={view} {...video} style={{ width: video.width, height: video.height }} />;
}

function sendCommand(view: NativeVideo | null, command: keyof VideoPlayer) {
  if (!view) return;
  try {
    UIManager.dispatchViewManagerCommand(findNodeHandle(view), command, []);
  } catch (error) {
    console.error(`Failed to dispatch command ${command}`, error);
  }
}
