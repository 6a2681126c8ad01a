import type { CSSProperties, Ref } from 'react';
import { View, UIManager as WebUIManager } from 'react-native-web';

/** The views that the host itself draws, by the names under which the app asks for them. */
export const requireNativeComponent = (name: string) => (name === 'VideoViewBridge' ? VideoView : View);

export const findNodeHandle = (view: unknown) => view;

export const UIManager = {
  ...WebUIManager,
  dispatchViewManagerCommand(view: HTMLVideoElement, command: string) {
    if (command === 'pause') view.pause();
    else if (command === 'resume') view.play().catch(exceptInterruption);
    else throw new Error(`The video view has no command ${command}`);
  },
};

/** A pause that follows at once is no failure, though a browser says so. */
function exceptInterruption(error: DOMException) {
  if (error.name !== 'AbortError') throw error;
}

interface VideoProps {
  url: string;
  width: number;
  height: number;
  muted?: boolean;
  loop?: boolean;
  style?: CSSProperties;
  ref?: Ref<HTMLVideoElement>;
}

/** The host's video player, which starts as soon as it is shown. */
function VideoView({ url, width, height, muted, loop, ref }: VideoProps) {
  return (
    <video
      ref={ref}
      src={url}
      width={width}
      height={height}
      muted={muted}
      loop={loop}
      autoPlay
      playsInline
      style={{ objectFit: 'cover' }}
    />
  );
}
