/*
 * Renders the column of icon buttons on an event page: mute where asked for, then share and save.
 * It holds no state: the liked and muted flags come in as props and a press only calls back, so an
 * icon changes once the parent passes a new flag.
 */
import { useT } from 'attendee-common';
import { icons, VStack } from 'pellucine';
import { Colors } from '../../../styles/Colors';
import { guideLabels } from '../../guideLabels';
import { heartIcon, IconButton } from '../../IconButton';
import type { EventPageTestIds } from '../GuideImmersiveViewTestId';

interface Props {
  testIds: EventPageTestIds;
  isLiked: boolean;
  isMuted: boolean;
  /**
   * False leaves the button out altogether; the event page passes true just for video covers.
   */
  showMute: boolean;
  onLike: () => void;
  onShare: () => void;
  onMute: () => void;
}

export function ActionButtons({ testIds, isLiked, isMuted, showMute, onLike, onShare, onMute }: Props) {
  const t = useT();
  const look = { iconSize: 24, iconColor: Colors.Text.White };
  // The label names the present state, not what a press will do. The icon below depends on the
  // same flag, so keep the two in step.
  const muteLabel = isMuted
    ? t('Mute toggle button, currently Muted', {
        _comment: 'For accessibility purposes: the label of the mute button when muted',
      })
    : t('Mute toggle button, currently Unmuted', {
        _comment: 'For accessibility purposes: the label of the mute button when unmuted',
      });

  // The save label is made without isLiked, so aria-selected is what tells a screen reader that
  // the event is saved.
  return (
    <VStack rowGap="$8">
      {showMute && (
        <IconButton
          {...look}
          testID={testIds.Mute}
          accessibilityLabel={muteLabel}
          icon={isMuted ? icons.custom.MediaControlVolumeMute : icons.custom.MediaControlVolume}
          onPress={onMute}
        />
      )}
      <IconButton
        {...look}
        testID={testIds.Share}
        accessibilityLabel={t('Event share button', {
          _comment: "For accessibility purposes: the label of the event's share button",
        })}
        icon={icons.custom.ActionShare}
        onPress={onShare}
      />
      <IconButton
        {...look}
        testID={testIds.Save}
        accessibilityLabel={guideLabels.saveEvent(t)}
        aria-selected={isLiked}
        icon={heartIcon(isLiked)}
        onPress={onLike}
      />
    </VStack>
  );
}
