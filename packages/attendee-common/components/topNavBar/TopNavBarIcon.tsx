import { Button, ButtonIcon, type IconComponent } from 'pellucine';
import { useT } from '../../translations/useT';

interface Props {
  icon: IconComponent;
  onPress: () => void;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** An icon button of the top bar. Without texts of its own it is announced as the way back. */
export function TopNavBarIcon({ icon, onPress, testID, accessibilityLabel, accessibilityHint }: Props) {
  const t = useT();
  return (
    <Button
      size="sm"
      hitSlop={4}
      bg="$transparent"
      $active-bg="$lightActionPressFill"
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? t('Go back')}
      accessibilityHint={accessibilityHint ?? t('Navigate to the previous screen')}
      onPress={() => onPress()}
    >
      <ButtonIcon as={icon} color="$fgLightBase" />
    </Button>
  );
}
