/*
 * Fills an empty list with a picture, a text, a button that opens `/home`, and `SomethingMissing`
 * below them. The caller chooses picture and text, and the text also serves as the picture's
 * label.
 */
import { useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonText, Text, VStack } from 'pellucine';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { SomethingMissing } from '../screenFrame/SomethingMissing';

interface Props {
  text: string;
  image: ComponentType<SvgProps>;
  /**
   * The picture's full size. When space is short only the ratio is kept: 300 by 200 gives 1.5, so
   * a width of 240 leads to a height of 160.
   */
  imageWidth: number;
  imageHeight: number;
}

/** What a list without tickets shows. */
export function NoTicketsCard({ text, image: Picture, imageWidth, imageHeight }: Props) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  return (
    <VStack space="lg" alignItems="center" px="$4" pb="$4">
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={text}
        // Smaller on phones that are narrower than the picture.
        style={{ width: imageWidth, maxWidth: '100%', aspectRatio: imageWidth / imageHeight }}
      >
        <Picture width="100%" height="100%" />
      </View>
      <Text size="lg" fontFamily="$medium" textAlign="center">
        {text}
      </Text>
      <Button onPress={() => linkTo('/home')}>
        <ButtonText>
          {t("Let's make plans", { _context: 'Button text to navigate to event discovery' })}
        </ButtonText>
      </Button>
      <SomethingMissing />
    </VStack>
  );
}
