/*
 * Supplies the picture, title and subtitle of each announcement slide in the order of the returned
 * list. Texts go through the translator of the calling component, so this can only run as a hook,
 * during render.
 */
import { packagedPicture, useT } from 'attendee-common';
import type { ImageSourcePropType } from 'react-native';
import discover from './images/discover.png';
import jubrel from './images/jubrel.png';
import share from './images/share.png';

export interface AnnouncementSlide {
  /** Also its screen name in analytics. */
  id: string;
  title: string;
  subtitle: string;
  image: ImageSourcePropType;
}

/**
 * The tuple type promises at least one slide, so callers can read the first without a check; an
 * empty list wouldn't compile. A new array is built on each call.
 */
export function useAnnouncementSlides(): readonly [AnnouncementSlide, ...AnnouncementSlide[]] {
  const t = useT();
  return [
    {
      id: 'DiscoveryMarketing',
      title: t('DISCOVER EXCITING EXPERIENCES', { _context: 'In-App announcement first slide title' }),
      subtitle: t('Making it easier to get into great events.'),
      image: packagedPicture(discover),
    },
    {
      id: 'SocialGraphMarketing',
      title: t("EVENTS YOU'LL WANT TO SHARE", { _context: 'In-App announcement second slide title' }),
      subtitle: t('Follow your friends and never miss a plan.'),
      image: packagedPicture(share),
    },
    {
      id: 'JubrelMarketing',
      title: t('JUBRELS FROM CULTURE MAKERS', { _context: 'In-App announcement third slide title' }),
      subtitle: t('Hand-picked happenings in select cities.'),
      image: packagedPicture(jubrel),
    },
  ];
}
