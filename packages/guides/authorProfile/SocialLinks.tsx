/*
 * Turns an author's social links into a wrapping row of icon buttons. A link needs a URL and a
 * platform found in the icon table, or it is skipped. A press first records an analytics event
 * with the author's id and name, then passes the URL to goToLink, which decides whether it is
 * opened.
 */
import { color, useT } from 'attendee-common';
import { HStack, type IconComponent, Pressable } from 'pellucine';
import { SocialLinkOptions } from '../data/model/constants';
import type { SocialLink } from '../data/model/Guide';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../telemetry/heapEvents';
import { goToLink } from './goToLink';
import { FacebookIcon, InstagramIcon, SnapchatIcon, TiktokIcon, XIcon, YoutubeIcon } from './networkIcons';
import { ProfileScreenTestId } from './ProfileScreenTestId';

interface Props {
  authorId?: string;
  authorName?: string;
  /**
   * Entries are destructured while rendering, so the list must not contain null.
   */
  socialLinks?: SocialLink[];
}

export function SocialLinks({ authorId, authorName, socialLinks }: Props) {
  const t = useT();
  const label = t('Social media profile link button', {
    _comment: 'For accessibility purposes: the label of a link to a social media profile',
  });
  // Stands after useT because hooks must run in the same order on every render. A missing list and
  // an empty one both render nothing.
  if (!socialLinks?.length) return null;

  // The event goes out before goToLink checks the URL, so a press counts even if the link is then
  // refused. goToLink catches failures to open by itself, which is why its promise isn't awaited.
  function open(url: string) {
    trackEvent({
      action: HEAP_EVENTS.AUTHOR_PROFILE_SOCIAL_NETWORK_CLICK,
      params: {
        jubrelAuthorId: authorId,
        jubrelAuthorName: authorName,
        pageArea: HEAP_SCREENS.AUTHOR_PROFILE,
      },
    });
    goToLink(url, t);
  }

  return (
    <HStack testID={ProfileScreenTestId.Profile.SocialLinks} space="2xl" flexWrap="wrap">
      {socialLinks.map(({ url, platform }, index) => {
        const NetworkIcon = ICONS.get(platform);
        if (!url || !NetworkIcon) return null;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: the same link can be listed twice
            key={index}
            accessibilityRole="link"
            accessibilityLabel={`${label}, ${platform}`}
            hitSlop={12}
            onPress={() => open(url)}
          >
            <NetworkIcon width={20} height={20} fill={color.text.fgBase} />
          </Pressable>
        );
      })}
    </HStack>
  );
}

/**
 * Twitter and the "other" platform share one icon. The key type admits undefined so that a link
 * without a platform can be looked up; it finds nothing and is skipped.
 */
const ICONS = new Map<string | undefined, IconComponent>([
  [SocialLinkOptions.FACEBOOK, FacebookIcon],
  [SocialLinkOptions.TWITTER, XIcon],
  [SocialLinkOptions.INSTAGRAM, InstagramIcon],
  [SocialLinkOptions.TIKTOK, TiktokIcon],
  [SocialLinkOptions.SNAPCHAT, SnapchatIcon],
  [SocialLinkOptions.YOUTUBE, YoutubeIcon],
  [SocialLinkOptions.OTHER, XIcon],
]);
