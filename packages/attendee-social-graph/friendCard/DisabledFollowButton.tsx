/*
 * Draws a button that can't be pressed, with a check mark after its text and the person's name in
 * its accessibility label.
 */
import { Button, ButtonIcon, ButtonText, CheckIcon } from 'pellucine';

export function DisabledFollowButton({ text, name }: { text: string; name: string }) {
  return (
    <Button
      testID="disabled-follow-button"
      size="sm"
      variant="link"
      isDisabled
      gap="$1"
      maxWidth="100%"
      accessibilityLabel={`${text}, ${name}`}
    >
      <ButtonText flexShrink={1}>{text}</ButtonText>
      <ButtonIcon as={CheckIcon} />
    </Button>
  );
}
