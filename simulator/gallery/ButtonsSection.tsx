/*
 * Lays out the kit's buttons for comparison by eye. Two nested loops build one block for each
 * variant, with a specimen for each size followed by the disabled, icon and busy states, and fixed
 * blocks for groups and the bare pressable come after them. The section holds no state and its
 * buttons have no press handlers, so pressing one shows only the kit's own feedback.
 */
import {
  Button,
  ButtonGroup,
  ButtonIcon,
  ButtonSpinner,
  ButtonText,
  icons,
  Pressable,
  Text,
} from 'pellucine';
import { Specimen, Specimens } from './Specimens';

/**
 * The const assertion keeps the literal types, where a plain array would widen to string and no
 * longer fit a prop that takes certain names. Each entry is also the key and title of its block,
 * so it must be unique.
 */
const variants = ['solid', 'outline', 'link'] as const;
/**
 * Four sizes and three states make seven specimens for each variant, 21 in all.
 */
const sizes = ['sm', 'md', 'lg', 'xl'] as const;

export function ButtonsSection() {
  return (
    <>
      {variants.map(variant => (
        <Specimens key={variant} title={variant}>
          {sizes.map(size => (
            <Specimen key={size} name={size}>
              <Button variant={variant} size={size}>
                <ButtonText>Get tickets</ButtonText>
              </Button>
            </Specimen>
          ))}
          <Specimen name="disabled">
            <Button variant={variant} isDisabled>
              <ButtonText>Get tickets</ButtonText>
            </Button>
          </Specimen>
          <Specimen name="with an icon">
            <Button variant={variant} gap="$2" accessibilityLabel="Share">
              <ButtonIcon as={icons.custom.ActionShare} />
              <ButtonText>Share</ButtonText>
            </Button>
          </Specimen>
          <Specimen name="busy">
            <Button variant={variant} accessibilityLabel="Sending">
              <ButtonSpinner />
            </Button>
          </Specimen>
        </Specimens>
      ))}
      <Specimens title="In a group">
        <Specimen name="apart">
          <ButtonGroup size="sm">
            <Button>
              <ButtonText>Today</ButtonText>
            </Button>
            <Button variant="outline">
              <ButtonText>Tomorrow</ButtonText>
            </Button>
          </ButtonGroup>
        </Specimen>
        <Specimen name="attached">
          <ButtonGroup size="sm" isAttached>
            <Button>
              <ButtonText>Today</ButtonText>
            </Button>
            <Button variant="outline">
              <ButtonText>Tomorrow</ButtonText>
            </Button>
          </ButtonGroup>
        </Specimen>
      </Specimens>
      <Specimens title="Pressable">
        <Specimen name="its look is the caller's">
          <Pressable p="$4" rounded="$md" bg="$bgLightRaised" $active-bg="$lightActionPressFill">
            <Text>Press me</Text>
          </Pressable>
        </Specimen>
      </Specimens>
    </>
  );
}
