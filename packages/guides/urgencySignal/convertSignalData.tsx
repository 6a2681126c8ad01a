/*
 * Maps a signal of an event or a guide to what its pill shows. One switch picks the icon,
 * background and translated text, while the text colour is the same throughout. Icons pass through
 * a helper that colours them and a wrapper that scales them, except for the bird, which the kit's
 * own `Icon` draws. An unknown signal throws instead of giving an empty pill.
 */
import type { ScreenText } from 'attendee-common';
import { Icon, type IconComponent, icons, PellucineIcon, svg } from 'pellucine';
import type { ComponentProps, ReactElement } from 'react';
import { GuideStatusSignal, UrgencyStatusSignal } from '../data/model/constants';
import { Colors } from '../styles/Colors';
import { colors } from '../styles/themeTokens';

/**
 * Values from both enums share one switch, so their strings must not overlap.
 */
export type Signal = UrgencyStatusSignal | GuideStatusSignal;

/**
 * The two colours are of different kinds. `textColor` is a "$" reference and works as a prop of
 * the kit's `Text`; `backgroundColor` goes into a `style`, where such a reference wouldn't
 * resolve.
 */
interface SignalData {
  icon: ReactElement;
  backgroundColor: string;
  textColor: string;
  text: string;
}

export function convertSignalData(signal: Signal, t: ScreenText): SignalData {
  const textColor = colors.fgLightBase;
  switch (signal) {
    case UrgencyStatusSignal.POPULAR:
      return {
        icon: signalIcon(icons.custom.SignalPopular, 14),
        backgroundColor: Colors.Action.Context,
        textColor,
        text: t('Popular', { _context: 'The item is popular' }),
      };
    case UrgencyStatusSignal.NEW:
      return {
        icon: signalIcon(icons.custom.SignalFeatured, 12),
        backgroundColor: Colors.Background.White,
        textColor,
        text: t('New', { _context: 'The item is new' }),
      };
    case UrgencyStatusSignal.EARLY_BIRD:
      // The colour is given as stroke and fill too, so the whole bird has the colour of the text.
      return {
        icon: <Icon as={icons.BirdIcon} size={12} color={textColor} stroke={textColor} fill={textColor} />,
        backgroundColor: Colors.Action.Urgency,
        textColor,
        text: t('Early Bird', { _context: 'An English idiom: there are discounts for buying early' }),
      };
    case UrgencyStatusSignal.FEW_TICKETS:
      return {
        icon: signalIcon(icons.custom.SignalHot, 12),
        backgroundColor: Colors.Action.Urgency,
        textColor,
        text: t('Few Tickets Left', { _context: 'Few tickets remain' }),
      };
    case UrgencyStatusSignal.GOING_FAST:
      return {
        icon: signalIcon(icons.custom.SignalSpecialPrice, 12),
        backgroundColor: Colors.Action.Urgency,
        textColor,
        text: t('Going Fast', { _context: 'Tickets are selling fast' }),
      };
    case UrgencyStatusSignal.SALES_END_SOON:
      return {
        icon: signalIcon(icons.custom.SignalHourglass, 12),
        backgroundColor: Colors.Action.Context,
        textColor,
        text: t('Sales End Soon', { _context: 'Ticket sales end soon' }),
      };
    case GuideStatusSignal.NEW_EVENTS:
      // The one icon with a colour of its own; the text beside it keeps the common one.
      return {
        icon: signalIcon(icons.custom.SignalAlert, 14, Colors.Brand.Base),
        backgroundColor: Colors.Background.White,
        textColor,
        text: t('New Events', { _context: 'There are new events in the item' }),
      };
    // The types leave nothing for this case, but data can: 'sold_out' ends here with "Invalid
    // urgency signal: sold_out".
    default:
      throw new Error(`Invalid urgency signal: ${signal}`);
  }
}

/**
 * Sets colour, stroke and fill alike, so an icon takes on the colour whether it is drawn with
 * lines or areas.
 */
function signalIcon(icon: IconComponent, size: number, color: string = colors.fgLightBase) {
  return <PellucineSvgResizer as={icon} size={size} color={color} stroke={color} fill={color} />;
}

/**
 * Takes out the kit's own size props and puts plain numbers in their place, since these set the
 * outer SVG.
 */
interface Props extends Omit<ComponentProps<typeof PellucineIcon>, 'size' | 'width' | 'height'> {
  size?: number;
  width?: number;
  height?: number;
}

/** Scales a design system icon to `size`, or to `width` and `height`. */
function PellucineSvgResizer({ size, width, height, ...icon }: Props) {
  // Used when `size` is missing. With just one of the two given, the box is empty and the SVG gets
  // no dimensions.
  const box = width !== undefined && height !== undefined ? { width, height } : {};
  return (
    <svg.Svg viewBox="0 0 24 24" {...(size === undefined ? box : { width: size, height: size })} aria-hidden>
      <PellucineIcon {...icon} size={24} />
    </svg.Svg>
  );
}
