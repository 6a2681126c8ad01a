/*
 * Lays out the About tab in up to three sections: description, links and contact. The first two
 * depend on what the provider holds, and go together with their headers when there is nothing to
 * show. Contact is always there, as it needs only the organizer's id.
 */
import { useT } from 'attendee-common';
import { Text, VStack } from 'pellucine';
import { useOrganizerDescription, useOrganizerInfo } from '../../provider/OrganizerProfileProvider';
import { ContactOrganizerButton } from './ContactOrganizerButton';
import { isHtmlEffectivelyEmpty } from './isHtmlEffectivelyEmpty';
import { OrganizerDescription } from './OrganizerDescription';
import { OrganizerProfileSocialButtons } from './OrganizerProfileSocialButtons';

export function OrganizerProfileAboutTab() {
  const t = useT();
  const { id, name, websiteUrl, facebook, twitter } = useOrganizerInfo().organizer;
  const { description } = useOrganizerDescription();
  // The description passes two tests: the first drops a missing or empty text, the second markup
  // without anything to read, such as a paragraph of blanks, which would leave a header above an
  // empty space.
  return (
    <VStack p="$4" gap="$8">
      {description && !isHtmlEffectivelyEmpty(description) && (
        <VStack gap="$3">
          <AboutTabHeader text={name ? t('About {name}', { name }) : t('About this organizer')} />
          <OrganizerDescription html={description} />
        </VStack>
      )}
      {(websiteUrl || facebook || twitter) && (
        <VStack gap="$3">
          <AboutTabHeader text={t('Connect')} />
          <OrganizerProfileSocialButtons website={websiteUrl} facebook={facebook} twitter={twitter} />
        </VStack>
      )}
      <VStack gap="$3">
        <AboutTabHeader text={t('Get in touch')} />
        <ContactOrganizerButton organizerId={id} />
      </VStack>
    </VStack>
  );
}

const AboutTabHeader = ({ text }: { text: string }) => (
  <Text
    accessibilityRole="header"
    size="lg"
    fontFamily="$medium"
    $android-fontFamily="$bold"
    numberOfLines={2}
  >
    {text}
  </Text>
);
