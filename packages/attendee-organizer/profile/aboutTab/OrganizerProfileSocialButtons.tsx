/*
 * Draws a button for each link the organizer has. Facebook and X values may be bare names, which
 * are completed to addresses first, while the website is passed on as written. A press goes
 * through openOutside, whose failures arrive as exceptions and end in a warning, an event and an
 * alert.
 */
import { openAddress, useT } from 'attendee-common';
import { Button, ButtonIcon, HStack, type IconComponent, icons } from 'pellucine';
import { Alert, Linking } from 'react-native';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';

interface Props {
  website?: string | null;
  /** A page's name, or an address. */
  facebook?: string | null;
  /** A handle, with or without "@", or an address. */
  twitter?: string | null;
}

export function OrganizerProfileSocialButtons({ website, facebook, twitter }: Props) {
  const t = useT();
  return (
    <HStack gap="$4">
      {website && <SocialButton icon={icons.custom.SymbolGlobe} label={t('Website')} url={website} />}
      {facebook && (
        <SocialButton
          icon={icons.custom.LogoFacebook}
          label="Facebook"
          url={isAddress(facebook) ? facebook : `https://www.facebook.com/${facebook}`}
        />
      )}
      {twitter && (
        <SocialButton
          icon={icons.custom.LogoX}
          label="X"
          url={isAddress(twitter) ? twitter : `https://twitter.com/${twitter.replace(/^@/, '')}`}
        />
      )}
    </HStack>
  );
}

/**
 * Tells an address from a bare name: 'harbour' doesn't match, so it is appended to the service's
 * own address.
 */
const isAddress = (value: string) => /^https?:\/\//.test(value);

function SocialButton({ icon, label, url }: { icon: IconComponent; label: string; url: string }) {
  const t = useT();

  async function press() {
    // Sent before the attempt, so a press that fails yields two events, the click and then the
    // failure.
    trackEvent({ action: HEAP_EVENTS.SOCIAL_LINK_CLICK });
    try {
      await openOutside(url);
    } catch (error) {
      console.warn(error);
      trackEvent({ action: HEAP_EVENTS.SOCIAL_LINK_FAILURE });
      Alert.alert(t('Failed to open URL'));
    }
  }

  return (
    <Button variant="outline" w={32} h={32} p={0} hitSlop={6} accessibilityLabel={label} onPress={press}>
      <ButtonIcon as={icon} size={16} color="$black" />
    </Button>
  );
}

/** The organizer has written the address, so only web pages are opened. */
async function openOutside(url: string) {
  // canOpenURL answers false when nothing on the phone handles the address; throwing brings that
  // case to the same catch as a failed opening.
  if (!(await Linking.canOpenURL(url))) throw new Error(`Cannot open URL: ${url}`);
  await openAddress(url);
}
