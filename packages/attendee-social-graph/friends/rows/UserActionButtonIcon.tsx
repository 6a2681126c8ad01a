/*
 * A small link-style button that shows nothing but an icon, so the required accessibilityLabel is
 * what names it to a screen reader.
 */
import { Button, ButtonIcon, type IconComponent } from 'pellucine';

interface Props {
  icon: IconComponent;
  handleOnPress: () => void;
  accessibilityLabel: string;
}

export function UserActionButtonIcon({ icon, handleOnPress, accessibilityLabel }: Props) {
  return (
    <Button
      size="sm"
      variant="link"
      hitSlop={4}
      accessibilityLabel={accessibilityLabel}
      onPress={handleOnPress}
    >
      <ButtonIcon as={icon} color="$black" />
    </Button>
  );
}
