import { type ComponentType, lazy } from 'react';
import { AnimationsSection } from './AnimationsSection';
import { ButtonsSection } from './ButtonsSection';
import { ColorsSection } from './ColorsSection';
import { FieldsSection } from './FieldsSection';
import { GlyphsSection } from './GlyphsSection';
import { ListsSection } from './ListsSection';
import { MapControlsSection } from './MapControlsSection';
import { MessagesSection } from './MessagesSection';
import { NavigationSection } from './NavigationSection';
import { PickersSection } from './PickersSection';
import { PicturesSection } from './PicturesSection';
import { SealingSection } from './SealingSection';
import { SettingsSection } from './SettingsSection';
import { TextsSection } from './TextsSection';

type Sections = Record<string, ComponentType>;

/** What the gallery shows, by the name in its address. */
export const GROUPS: Record<string, Sections> = {
  Controls: {
    buttons: ButtonsSection,
    fields: FieldsSection,
    pickers: PickersSection,
    lists: ListsSection,
    settings: SettingsSection,
    navigation: NavigationSection,
    messages: MessagesSection,
  },
  'The map': {
    sheets: MapControlsSection,
    maps: lazy(async () => ({ default: (await import('./MapsSection')).MapsSection })),
  },
  Looks: {
    texts: TextsSection,
    colors: ColorsSection,
    glyphs: GlyphsSection,
    pictures: PicturesSection,
    animations: AnimationsSection,
  },
  'Under the hood': { sealing: SealingSection },
};

export const SECTIONS: Record<string, ComponentType | undefined> = Object.assign(
  {},
  ...Object.values(GROUPS),
);
