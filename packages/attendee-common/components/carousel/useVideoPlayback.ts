import { use, useEffect, useRef, useState } from 'react';
import { IdentifierContext } from '../../navigation/IdentifierContext';
import { useIsInView } from '../../navigation/useIsInView';
import { VideoPauseContext } from '../video/VideoPauseProvider';
import type { VideoPlayer } from '../video/VideoView';

interface Place {
  /** The carousel is the current one of its list. */
  isActive: boolean;
  /** The video is the page in view. */
  isShown: boolean;
}

/**
 * Plays the video while it is active and in view. The user can start any other, too: it ends when it leaves the
 * view, when all are paused, or when another starts.
 * Until its first start there is no player: each one takes up a decoder, and a phone has few.
 */
export function useVideoPlayback({ isActive, isShown }: Place) {
  const [playback, setPlayback] = useState<'notStarted' | 'playing' | 'paused'>('notStarted');
  const player = useRef<VideoPlayer>(null);
  const change = useRef<ReturnType<typeof setTimeout>>(undefined);

  const areAllPaused = use(VideoPauseContext)?.isPaused ?? false;
  // In a container not until the host reports its focus: a list can mount while another tab covers it.
  const isInView = useIsInView(!use(IdentifierContext)) && isShown;
  const playsByItself = isActive && isInView && !areAllPaused;

  // A list that is scrolled fast passes many cards: only the one that stays gets to play.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the user started also ends out of view or on the pause flag
  useEffect(() => {
    change.current = setTimeout(() => {
      setPlayback(now => (playsByItself ? 'playing' : now === 'playing' ? 'paused' : now));
    }, 300);
    return () => clearTimeout(change.current);
  }, [playsByItself, isInView, areAllPaused]);

  useEffect(() => {
    if (playback === 'paused') player.current?.pause();
    if (playback !== 'playing') return undefined;
    player.current?.resume();
    return playAlone(() => setPlayback('paused'));
  }, [playback]);

  function togglePlay() {
    clearTimeout(change.current);
    setPlayback(playback === 'playing' ? 'paused' : 'playing');
  }
  return { hasStarted: playback !== 'notStarted', isPlaying: playback === 'playing', player, togglePlay };
}

let pausePlaying: (() => void) | undefined;

/** Pauses the video that was playing, and has this one paused by the next until the cleanup is called. */
function playAlone(pause: () => void) {
  pausePlaying?.();
  pausePlaying = pause;
  return () => {
    if (pausePlaying === pause) pausePlaying = undefined;
  };
}
