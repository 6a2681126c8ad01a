import { icons } from 'pellucine';
import { useT } from '../../translations/useT';
import { useMute } from './MuteProvider';
import { VideoButton } from './VideoButton';

interface Props {
  /** Told whether the sound was off before the press. */
  onToggle: (wasMuted: boolean) => void;
}

/** Turns the sound of all videos on and off. */
export function MuteButton({ onToggle }: Props) {
  const t = useT();
  const { isMuted, toggleMute } = useMute();
  return (
    <VideoButton
      icon={isMuted ? icons.VolumeXIcon : icons.Volume2Icon}
      iconTestID={isMuted ? 'VolumeXIcon' : 'Volume2Icon'}
      testID="mute-button"
      accessibilityLabel={isMuted ? t('Unmute video') : t('Mute video')}
      onPress={() => {
        toggleMute();
        onToggle(isMuted);
      }}
    />
  );
}
