/*
 * Draws one empty-state setting: picture, heading, optional second text and a button. The texts
 * arrive untranslated and go through `t` here, on each render, so they follow a change of
 * language.
 */
import { usePressGuard, useT } from 'attendee-common';
import { Button, ButtonText, Heading, Image, Text, VStack } from 'pellucine';
import { useLimitedAccessBannerContext } from '../limitedAccess/LimitedAccessBannerProvider';
import type { EmptyScreenSetting } from './emptyScreenSettings';

export function EmptyStateView({ screenSetting }: { screenSetting: EmptyScreenSetting }) {
  const t = useT();
  const { imageSource, screenMessage, screenMessage2, buttonText, buttonHandler } = screenSetting;
  // A setting may come without a handler, in which case a press does nothing.
  const press = usePressGuard(() => buttonHandler?.());
  // The limited-access banner takes up height, so the picture shrinks from 400 to 300 while it is
  // visible.
  const pictureSize = useLimitedAccessBannerContext().isVisible ? 300 : 400;

  return (
    <VStack space="sm" px="$4" alignItems="center">
      <Image
        source={imageSource}
        alt={t('Decorative image')}
        resizeMode="contain"
        w={pictureSize}
        h={pictureSize}
      />
      <Heading size="lg" textAlign="center">
        {t(screenMessage)}
      </Heading>
      {screenMessage2 ? (
        <Text size="sm" textAlign="center" color="$lightTertiary">
          {t(screenMessage2)}
        </Text>
      ) : null}
      <Button mt="$2" px="$6" onPress={press}>
        <ButtonText>{t(buttonText)}</ButtonText>
      </Button>
    </VStack>
  );
}
