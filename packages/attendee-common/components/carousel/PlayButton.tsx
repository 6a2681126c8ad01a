/*
 * Shows the pause icon and label while the video plays, and those for play otherwise; the parent
 * holds the state and changes it in `onPress`.
 */
import { createIcon, icons } from 'pellucine';
import { useT } from '../../translations/useT';
import { VideoButton } from '../video/VideoButton';

interface Props {
  isPlaying: boolean;
  onPress: () => void;
}

/**
 * Two bars, each 4 wide and 16 high, in a box of 24 by 24.
 */
const PauseIcon = createIcon({ viewBox: '0 0 24 24', d: 'M6 4h4v16H6zM14 4h4v16h-4z' });

export function PlayButton({ isPlaying, onPress }: Props) {
  const t = useT();
  return (
    <VideoButton
      icon={isPlaying ? PauseIcon : icons.PlayIcon}
      testID="play-button"
      accessibilityLabel={isPlaying ? t('Pause video') : t('Play video')}
      onPress={onPress}
    />
  );
}
