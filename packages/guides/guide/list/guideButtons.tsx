/*
 * Provides the share and save buttons of a guide, with test id and size left to the caller so that
 * they can be used in more than one place.
 */
import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import type { DisplayGuide } from '../../data/model/Guide';
import { guideLabels } from '../guideLabels';
import { heartIcon, IconButton } from '../IconButton';

interface ButtonProps {
  testID: string;
  size: number;
}

export function ShareGuideButton({ testID, size, onShare }: ButtonProps & { onShare: () => void }) {
  const t = useT();
  return (
    <IconButton
      testID={testID}
      accessibilityLabel={t('Jubrel share button', {
        _comment: 'For accessibility purposes: the label of the share button',
      })}
      icon={icons.custom.ActionShare}
      iconSize={size}
      iconColor="black"
      onPress={onShare}
    />
  );
}

interface SaveProps extends ButtonProps {
  guide?: DisplayGuide;
  /**
   * A button unless the caller says otherwise; the sticky bar asks for a link.
   */
  accessibilityRole?: 'button' | 'link';
  onSaveGuide: (guide: DisplayGuide) => void;
}

/**
 * Works before the guide has loaded: the heart is then unselected and a press does nothing.
 * Afterwards a press hands over the guide as last rendered, and the heart changes once the parent
 * passes a guide with a new userIsFollowing, since no state is kept here.
 */
export function SaveGuideButton({
  testID,
  size,
  guide,
  accessibilityRole = 'button',
  onSaveGuide,
}: SaveProps) {
  const t = useT();
  return (
    <IconButton
      testID={testID}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={guideLabels.saveGuide(t)}
      aria-selected={Boolean(guide?.userIsFollowing)}
      icon={heartIcon(guide?.userIsFollowing)}
      iconSize={size}
      iconColor="black"
      onPress={() => guide && onSaveGuide(guide)}
    />
  );
}
