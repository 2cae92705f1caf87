import type { ComponentType } from 'react';
import { AnimationsSection } from './AnimationsSection';
import { ButtonsSection } from './ButtonsSection';
import { ColorsSection } from './ColorsSection';
import { FieldsSection } from './FieldsSection';
import { GlyphsSection } from './GlyphsSection';
import { PicturesSection } from './PicturesSection';
import { SealingSection } from './SealingSection';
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
  sealing: SealingSection,
};
