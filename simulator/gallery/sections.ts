/*
 * Lists the sections of the gallery, with the name, the title and the component of each. The
 * imports are static, so loading this list also runs the top level of all the section modules,
 * including the constants they read from services and tokens. Rendering is left to whoever picks
 * an entry. A new section needs its import and an entry in the list.
 */
import type { ComponentType } from 'react';
import { ButtonsSection } from './ButtonsSection';
import { ChoicesSection } from './ChoicesSection';
import { ColorsSection } from './ColorsSection';
import { EventCardsSection } from './EventCardsSection';
import { EventPicturesSection } from './EventPicturesSection';
import { FieldsSection } from './FieldsSection';
import { FriendsSection } from './FriendsSection';
import { IconsSection } from './IconsSection';
import { LayoutSection } from './LayoutSection';
import { MenusSection } from './MenusSection';
import { NoticesSection } from './NoticesSection';
import { PicturesSection } from './PicturesSection';
import { RemindersSection } from './RemindersSection';
import { ScreensSection } from './ScreensSection';
import { SheetsSection } from './SheetsSection';
import { SignalsSection } from './SignalsSection';
import { SpacesSection } from './SpacesSection';
import { TextsSection } from './TextsSection';
import { ToastsSection } from './ToastsSection';
import { TypeSection } from './TypeSection';
import { VideosSection } from './VideosSection';

interface GallerySection {
  /** Its place in the address: `?gallery=buttons`. */
  name: string;
  /**
   * Words for the reader, free to differ from the name: `sheets` has the title "Sheets and
   * modals".
   */
  title: string;
  /**
   * The component itself, not an element, so that listing a section does not render it. It has to
   * work without props, as no entry supplies them.
   */
  Section: ComponentType;
}

/**
 * Names have to stay unique, since one in an address must lead to one section. Renaming an entry
 * changes its address, while a new title does not.
 */
export const sections: GallerySection[] = [
  { name: 'buttons', title: 'Buttons', Section: ButtonsSection },
  { name: 'texts', title: 'Texts', Section: TextsSection },
  { name: 'layout', title: 'Layout', Section: LayoutSection },
  { name: 'fields', title: 'Fields', Section: FieldsSection },
  { name: 'choices', title: 'Choices', Section: ChoicesSection },
  { name: 'pictures', title: 'Pictures', Section: PicturesSection },
  { name: 'notices', title: 'Notices', Section: NoticesSection },
  { name: 'reminders', title: 'Reminders', Section: RemindersSection },
  { name: 'sheets', title: 'Sheets and modals', Section: SheetsSection },
  { name: 'menus', title: 'Menus, popovers and selects', Section: MenusSection },
  { name: 'toasts', title: 'Toasts', Section: ToastsSection },
  { name: 'screens', title: 'Top bars and errors', Section: ScreensSection },
  { name: 'event-pictures', title: 'Event pictures', Section: EventPicturesSection },
  { name: 'videos', title: 'Videos', Section: VideosSection },
  { name: 'signals', title: 'Event signals', Section: SignalsSection },
  { name: 'event-cards', title: 'Event cards', Section: EventCardsSection },
  { name: 'friends', title: 'Friends', Section: FriendsSection },
  { name: 'icons', title: 'Icons', Section: IconsSection },
  { name: 'colors', title: 'Colours', Section: ColorsSection },
  { name: 'type', title: 'Type', Section: TypeSection },
  { name: 'spaces', title: 'Spaces and corners', Section: SpacesSection },
];
