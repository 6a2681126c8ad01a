import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { findNodeHandle, requireNativeComponent, UIManager, type ViewProps } from 'react-native';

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

export function VideoView({ playerRef, ...video }: Props) {
  const view = useRef<NativeVideo>(null);
  useImperativeHandle(
    playerRef,
    () => ({
      pause: () => sendCommand(view.current, 'pause'),
      resume: () => sendCommand(view.current, 'resume'),
    }),
    [],
  );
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
