import { Button, ButtonSpinner, ButtonText } from 'pellucine';

interface Props {
  text: string;
  /** Whom it acts on: a screen reader's user may not have come through the row. */
  name: string;
  handleOnPress: () => void;
  isLoading?: boolean;
  variant?: 'solid' | 'outline';
}

export function FriendActionButton({
  text,
  name,
  handleOnPress,
  isLoading = false,
  variant = 'solid',
}: Props) {
  return (
    <Button
      size="sm"
      variant={variant}
      minHeight={38}
      maxWidth="45%"
      py={0}
      px="$3"
      gap={4}
      isDisabled={isLoading}
      accessibilityLabel={`${text}, ${name}`}
      onPress={handleOnPress}
    >
      {isLoading && <ButtonSpinner />}
      <ButtonText size="xs" flexShrink={1}>
        {text}
      </ButtonText>
    </Button>
  );
}
