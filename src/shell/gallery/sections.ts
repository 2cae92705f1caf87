import { type ComponentType, lazy } from 'react';
import { AlertsSection } from './AlertsSection';
import { AnimationsSection } from './AnimationsSection';
import { ButtonsSection } from './ButtonsSection';
import { ColorsSection } from './ColorsSection';
import { FieldsSection } from './FieldsSection';
import { GlyphsSection } from './GlyphsSection';
import { ListsSection } from './ListsSection';
import { MapControlsSection } from './MapControlsSection';
import { NavigationSection } from './NavigationSection';
import { PickersSection } from './PickersSection';
import { PicturesSection } from './PicturesSection';
import { SealingSection } from './SealingSection';
import { SettingsSection } from './SettingsSection';
import { TextsSection } from './TextsSection';

/** What the gallery shows, by the name in its address. */
export const SECTIONS: Record<string, ComponentType | undefined> = {
  pictures: PicturesSection,
  animations: AnimationsSection,
  texts: TextsSection,
  colors: ColorsSection,
  glyphs: GlyphsSection,
  buttons: ButtonsSection,
  fields: FieldsSection,
  pickers: PickersSection,
  settings: SettingsSection,
  alerts: AlertsSection,
  sealing: SealingSection,
  lists: ListsSection,
  map: MapControlsSection,
  navigation: NavigationSection,
  maps: lazy(async () => ({ default: (await import('./MapsSection')).MapsSection })),
};
