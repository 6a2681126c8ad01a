/*
 * Lays out a closable page with an icon, a heading and an optional text in a scroll view, and one
 * button in the footer below. It keeps no state: the caller supplies the texts and handles both
 * the button and the close.
 */
import { Button, ButtonText, Heading, icons, PellucineIcon, ScrollView, Text } from 'pellucine';
import { ClosablePage } from './ClosablePage';
import { StepFooter } from './StepFooter';

interface Props {
  headingText: string;
  /**
   * When undefined, the text element is left out.
   */
  descriptionText?: string;
  buttonText: string;
  onButtonPress: () => void;
  onClose: () => void;
}

/** Says, under a group of people, what is missing for finding friends, and has a button for it. */
export function PeoplePage({ headingText, descriptionText, buttonText, onButtonPress, onClose }: Props) {
  // flexGrow makes short content fill the scroll view, which is what lets justifyContent centre
  // it; taller content still scrolls.
  return (
    <ClosablePage onClose={onClose}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={{
          flexGrow: 1,
          gap: 12,
          paddingHorizontal: 24,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        <PellucineIcon testID="person-group-icon" as={icons.custom.PersonGroup} size={64} />
        <Heading size="lg" textAlign="center">
          {headingText}
        </Heading>
        {descriptionText && <Text textAlign="center">{descriptionText}</Text>}
      </ScrollView>
      <StepFooter>
        <Button size="lg" onPress={onButtonPress}>
          <ButtonText>{buttonText}</ButtonText>
        </Button>
      </StepFooter>
    </ClosablePage>
  );
}
