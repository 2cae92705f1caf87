import { icon, type IconName } from '@fortawesome/fontawesome-svg-core';
import { GLYPH_NAMES } from './GlyphName';
import { registerIcons } from './registerIcons';

test('every name draws a glyph, older names of the icon set too', () => {
  registerIcons();
  const missing = GLYPH_NAMES.filter(
    (name) => !icon({ prefix: 'fas', iconName: name as IconName }),
  );
  expect(missing).toEqual([]);
});
