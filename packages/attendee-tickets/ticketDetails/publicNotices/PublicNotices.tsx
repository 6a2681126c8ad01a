/*
 * Draws two fixed notices as cards, one below the other. PublicNotices spreads each entry of the
 * constant into a Notice and adds the language code, which the entry itself doesn't hold. Nothing
 * here looks at the event, so whoever renders PublicNotices decides where they appear.
 */
import { Text, VStack } from 'pellucine';

/** Posted at events in California, in both languages whatever language the app speaks. */
export const PUBLIC_NOTICES = {
  ENGLISH: {
    title: 'Public notice',
    description:
      'If you or someone you know is being forced into commercial sex or labor and cannot leave, help is free and confidential. Call the National Human Trafficking Hotline at 1-888-373-7888, day or night, or the California-based Coalition to Abolish Slavery and Trafficking (CAST) at 1-888-KEY-2-FRE(EDOM), which is 1-888-539-2373. Knowingly engaging in commercial trafficking is a felony in California, and anyone who does so will be prosecuted.',
  },
  SPANISH: {
    title: 'Anuncio público',
    description:
      'Si a usted o a alguien que conozca le obligan a prestar servicios sexuales o a trabajar y no puede marcharse, llame gratis a la Línea Nacional contra la Trata de Personas al 1-888-373-7888 o envíe un mensaje de texto al 233733 (BEFREE). También puede llamar a la Coalición para Abolir la Esclavitud y la Trata (CAST) de California al 1-888-539-2373. Toda la ayuda es gratuita y confidencial.',
  },
} as const;

/**
 * The texts bypass translation, so a change to one language has to be made by hand in the other.
 */
export const PublicNotices = () => (
  <VStack space="md">
    <Notice {...PUBLIC_NOTICES.ENGLISH} language="en" />
    <Notice {...PUBLIC_NOTICES.SPANISH} language="es" />
  </VStack>
);

interface NoticeProps {
  title: string;
  description: string;
  /** For screen readers, which would read it in the app's language. */
  language: string;
}

/**
 * The language is set on both texts, title and description, because each is an element that a
 * screen reader can read by itself.
 */
const Notice = ({ title, description, language }: NoticeProps) => (
  <VStack space="xs" p="$4" rounded="$md" backgroundColor="$bgLightRaised">
    <Text fontFamily="$medium" accessibilityLanguage={language}>
      {title}
    </Text>
    <Text size="sm" accessibilityLanguage={language}>
      {description}
    </Text>
  </VStack>
);
