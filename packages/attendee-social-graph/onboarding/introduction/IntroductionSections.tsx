/*
 * Lays out the fixed text of the introduction as a column of sections: the benefit, how to
 * connect, what followers see, what stays private and how to stop sharing. It keeps no state and
 * takes no props. Small local components give the sections their common spacing, headings and
 * pictures.
 */
import { packagedPicture, useT } from 'attendee-common';
import { Divider, HStack, type IconComponent, Image, PellucineIcon, Text, VStack } from 'pellucine';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import eventListing from './images/eventListing.png';
import follow from './images/follow.png';
import notifications from './images/notifications.png';

/**
 * Bullets and blank lines are part of the strings, so each text reaches `t` in one piece. Changing
 * even a space changes the string that is looked up for translation.
 */
export function IntroductionSections() {
  const t = useT();
  return (
    <VStack px="$4">
      <Section>
        <Illustration
          picture={eventListing}
          height={120}
          label={t('Event listing illustration', LABEL_NOTE)}
        />
        <Text>
          {t(
            "When you connect with friends, it's easier to find things to do together and stay aware of what everyone's up to.",
          )}
        </Text>
      </Section>
      <Section>
        <IntroductionHeading text={t('How to connect')} />
        <Illustration picture={follow} height={80} label={t('Follow friends illustration', LABEL_NOTE)} />
        <Text>
          {t(
            "Share your phone contacts so we can show you who's already using Quorvia. We won't reach out to your contacts, and we don't use this info for any other purpose.\n\nYou choose who to follow, and who follows you.\n\n All Quorvia users see your name, profile picture, and the location you provide. Your followers see more about you.",
          )}
        </Text>
      </Section>
      <Section>
        <IntroductionHeading text={t('Additional info we share with your followers')} />
        <Illustration
          picture={notifications}
          height={67}
          label={t('Notifications illustration', LABEL_NOTE)}
        />
        <VStack space="xs">
          <Text>{t("•   Events you're attending or have attended")}</Text>
          <Text>{t('•   Organizers you follow')}</Text>
        </VStack>
        <Text>{t("And you'll be able to see this info for friends who accept your follow request.")}</Text>
      </Section>
      <Section>
        <IntroductionHeading text={t('What stays private')} />
        <VStack space="xs">
          <Text>{t('•   Your order details')}</Text>
          <Text>{t('•   Private events you save or attend')}</Text>
        </VStack>
      </Section>
      <Section>
        <IntroductionHeading text={t('How to stop sharing')} />
        <Text>
          {t(
            'You can remove followers anytime to stop sharing. Only people you accept as followers can see your activity.',
          )}
        </Text>
      </Section>
    </VStack>
  );
}

/**
 * A note passed along with each picture's label. It may stand below the component that uses it,
 * because it is read only on rendering, after the whole module has been evaluated.
 */
const LABEL_NOTE = { _comment: 'For accessibility purposes: describes an illustration' };

/**
 * Closes with a divider whatever its content, so the last section also ends with a line.
 */
function Section({ children }: { children: ReactNode }) {
  return (
    <VStack space="lg" pt="$5">
      {children}
      <Divider />
    </VStack>
  );
}

/**
 * The text may shrink, so a long title wraps beside the icon instead of running out of the row.
 * Size and weight follow the platform: 'lg' and bold on Android, 'md' and medium elsewhere.
 */
function IntroductionHeading({ text, icon }: { text: string; icon?: IconComponent }) {
  const isAndroid = Platform.OS === 'android';
  return (
    <HStack space="sm" alignItems="center">
      {icon && <PellucineIcon testID="introduction-heading-icon" as={icon} />}
      <Text
        accessibilityRole="header"
        size={isAndroid ? 'lg' : 'md'}
        fontFamily={isAndroid ? '$bold' : '$medium'}
        flexShrink={1}
      >
        {text}
      </Text>
    </HStack>
  );
}

interface IllustrationProps {
  /**
   * Derived from the parameter of `packagedPicture`, so the two types cannot drift apart.
   */
  picture: Parameters<typeof packagedPicture>[0];
  height: number;
  label: string;
}

/**
 * The width is that of the column and the height is fixed by the caller. 'contain' fits the whole
 * picture into that box without cropping or distorting it, which can leave empty space at the
 * sides. The label becomes the text for screen readers.
 */
function Illustration({ picture, height, label }: IllustrationProps) {
  return <Image source={packagedPicture(picture)} alt={label} resizeMode="contain" w="$full" h={height} />;
}
