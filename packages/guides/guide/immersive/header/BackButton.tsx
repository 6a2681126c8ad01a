/*
 * Sets up the shared icon button as the header's back button; the caller picks icon and color.
 */
import { useT } from 'attendee-common';
import type { IconComponent } from 'pellucine';
import { Spacing } from '../../../styles/Spacing';
import { guideLabels } from '../../guideLabels';
import { IconButton } from '../../IconButton';
import { GuideImmersiveViewTestId } from '../GuideImmersiveViewTestId';

interface Props {
  icon: IconComponent;
  color: string;
  onBack: () => void;
}

export function BackButton({ icon, color, onBack }: Props) {
  const t = useT();
  // The padding already widens the touch target around the icon, so hitSlop 0 adds nothing beyond
  // it.
  return (
    <IconButton
      testID={GuideImmersiveViewTestId.Navigation.Back}
      accessibilityLabel={guideLabels.back(t)}
      icon={icon}
      iconSize={24}
      iconColor={color}
      p={Spacing.lg}
      hitSlop={0}
      onPress={onBack}
    />
  );
}
