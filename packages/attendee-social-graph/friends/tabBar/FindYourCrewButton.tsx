/*
 * A link button labelled "Find friends" that opens the social onboarding route; linkTo takes a
 * path, hence the slash before the route name.
 */
import { useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonText, icons } from 'pellucine';
import { Routes } from '../../Routes';

export function FindYourCrewButton() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  return (
    <Button
      variant="link"
      size="sm"
      gap={6}
      hitSlop={4}
      onPress={() => linkTo(`/${Routes.socialOnboarding}`)}
    >
      <ButtonText>{t('Find friends')}</ButtonText>
      <ButtonIcon as={icons.custom.ActionAddCircleFilled} />
    </Button>
  );
}
