/*
 * Turns a badge type into the texts, colours and icon that `Badge` draws. The type picks a
 * function from the `looks` table, which is called with the translation function at that moment,
 * and the result is completed with the type and whether there is an icon. Nothing is cached, so a
 * later call with another `t` gives texts in that language.
 */
import { type IconComponent, icons } from 'pellucine';
import { color } from '../../palette/color';
import { t as textOfMoment } from '../../translations/t';
import type { BadgeType } from './BadgeType';

/**
 * `Badge` takes these fields as props, apart from the type.
 */
export interface BadgeData {
  type: BadgeType;
  label: string;
  icon?: IconComponent;
  /** Whether the icon is drawn, before the text. */
  leadingIcon: boolean;
  /**
   * `Badge` compares this with `coreBgHighContrast` to choose light text, so another dark colour
   * would keep the dark text.
   */
  backgroundColor: string;
  /**
   * Left out, `Badge` falls back to its own default colour.
   */
  iconColor?: string;
  /** The sentence that a screen reader says in place of the label. */
  accessibilityLabel: string;
}

/** The one place where a type becomes a chip. Screens pass their `t`, so that its texts follow the language. */
export function convertBadgeData(type: BadgeType, t = textOfMoment): BadgeData {
  // Types are not checked at run time. `looks['toString']` would find the inherited function and
  // call it, so only the table's own keys pass; anything else throws before a chip is built.
  if (!Object.hasOwn(looks, type)) throw new Error(`Invalid badge type: ${type}`);
  const look = looks[type](t);
  // Derived from the icon, so the two can't disagree: 'few_tickets' has one and gets true,
  // 'sold_out' has none and gets false.
  return { type, leadingIcon: look.icon !== undefined, ...look };
}

/**
 * Without the two fields that `convertBadgeData` fills in itself, so no entry has to state them.
 */
type Look = Omit<BadgeData, 'type' | 'leadingIcon'>;

const { eventSignal, background } = color;

/**
 * Functions rather than finished objects, since texts made while the module loads would stay in
 * the language of that moment. The `Record` type demands an entry for each badge type.
 */
const looks: Record<BadgeType, (t: typeof textOfMoment) => Look> = {
  // Shares its icon with `DiscountBadge`.
  early_bird: t => ({
    label: t('EARLY BIRD DISCOUNT', {
      _context: 'This english idiom is telling the user there are discounts when purchasing this item early.',
    }),
    icon: icons.custom.SignalDiscount,
    backgroundColor: eventSignal.coreActionBgRaised,
    accessibilityLabel: t('This event has an early bird discount', {
      _context: 'This english idiom is telling the user that this event has an early bird discount.',
    }),
  }),
  popular: t => ({
    label: t('POPULAR', { _context: 'This tells the user this event is popular.' }),
    icon: icons.custom.SignalPopular,
    backgroundColor: eventSignal.contextActionBgBase,
    accessibilityLabel: t('This event is popular', {
      _context: 'This english idiom is telling the user that this event is popular.',
    }),
  }),
  // On the raised ground the icon has a colour of its own here, as it has for 'canceled' and
  // 'postponed'.
  new: t => ({
    label: t('JUST ADDED', { _context: 'This tells the user this item was just added (item is new).' }),
    icon: icons.custom.SignalAlert,
    backgroundColor: eventSignal.coreActionBgRaised,
    iconColor: background.brandStaticBase,
    accessibilityLabel: t('This event was just added', {
      _context: 'This english idiom is telling the user that this event was just added.',
    }),
  }),
  few_tickets: t => ({
    label: t('FEW TICKETS LEFT', {
      _context: 'This tells the user this item has limited ticket availability.',
    }),
    icon: icons.custom.SignalHot,
    backgroundColor: eventSignal.urgencyActionBgBase,
    accessibilityLabel: t('This event has few tickets left', {
      _context: 'This english idiom is telling the user that this event has few tickets left.',
    }),
  }),
  sales_end_soon: t => ({
    label: t('SALES END SOON', {
      _context: 'This warns the user that the end of sales for this item are coming up soon.',
    }),
    icon: icons.custom.SignalHourglass,
    backgroundColor: eventSignal.contextActionBgBase,
    accessibilityLabel: t("This event's sales end soon", {
      _context: "This english idiom is telling the user that this event's sales end soon.",
    }),
  }),
  // Has the same ground as 'few_tickets'; the icon and the text tell them apart.
  going_fast: t => ({
    label: t('GOING FAST', {
      _context: 'This tells the user that tickets for this item are selling quickly.',
    }),
    icon: icons.custom.SignalSpecialPrice,
    backgroundColor: eventSignal.urgencyActionBgBase,
    accessibilityLabel: t("This event's sales are going fast", {
      _context: 'This english idiom is telling the user that the sales of this event are going fast.',
    }),
  }),
  canceled: t => ({
    label: t('CANCELED', { _context: 'This tells the user that this item has canceled.' }),
    icon: icons.custom.SignalCancel,
    backgroundColor: eventSignal.coreActionBgRaised,
    iconColor: background.dangerActionBase,
    accessibilityLabel: t('This event was canceled', {
      _context: 'This english idiom is telling the user that the event was canceled.',
    }),
  }),
  // No icon, so the chip holds the text alone.
  not_yet_on_sale: t => ({
    label: t('NOT YET ON SALE', {
      _context: 'This tells the user that tickets are not yet available for purchase for this item.',
    }),
    backgroundColor: eventSignal.coreBgLoContrast,
    accessibilityLabel: t('This event is not yet on sale', {
      _context: 'This english idiom is telling the user that the event is not yet on sale.',
    }),
  }),
  postponed: t => {
    // One note serves both texts. It is passed in shorthand, so the constant has to bear the
    // option's name.
    const _context =
      'This tells the user that this item has been postponed from its originally planned date/time.';
    return {
      label: t('POSTPONED', { _context }),
      icon: icons.custom.SignalCalendar,
      backgroundColor: eventSignal.coreActionBgRaised,
      iconColor: background.warningFgBase,
      accessibilityLabel: t('This event has been postponed', { _context }),
    };
  },
  // With 'sold_out' one of the two types on the high-contrast ground, where `Badge` switches to
  // light text.
  sales_ended: t => {
    const _context = 'This tells the user that ticket sales for this item have ended.';
    return {
      label: t('SALES ENDED', { _context }),
      backgroundColor: eventSignal.coreBgHighContrast,
      accessibilityLabel: t('Sales for this event have ended', { _context }),
    };
  },
  sold_out: t => ({
    label: t('SOLD OUT', { _context: 'This tells the user that tickets for this item are sold out.' }),
    backgroundColor: eventSignal.coreBgHighContrast,
    accessibilityLabel: t('This event is sold out', {
      _context: 'This tells the user that ticket for this event are sold out.',
    }),
  }),
  // Shares the raised ground with 'early_bird', but has no icon.
  free: t => ({
    label: t('FREE', { _context: 'This tells the user that tickets for this event are free.' }),
    backgroundColor: eventSignal.coreActionBgRaised,
    accessibilityLabel: t('This event is free', {
      _context: 'This tells the user that the tickets for this event are free.',
    }),
  }),
  // Looks like 'not_yet_on_sale', with the low-contrast ground and no icon, so only the text tells
  // them apart.
  unavailable: t => ({
    label: t('UNAVAILABLE', { _context: 'This tells the user the tickets for this event are unavailable.' }),
    backgroundColor: eventSignal.coreBgLoContrast,
    accessibilityLabel: t('The event is unavailable', {
      _context: 'This tells the user the tickets for this event are unavailable as the event is unavailable.',
    }),
  }),
};
