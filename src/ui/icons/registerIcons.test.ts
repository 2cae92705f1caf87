import { GLYPH_NAMES } from './GlyphName';
import { glyphs } from './glyphs';
import { registerIcons } from './registerIcons';

test('every name draws a glyph, older names of the icon set too', () => {
  registerIcons();
  expect(GLYPH_NAMES.filter((name) => !glyphs.get(name)?.outline)).toEqual([]);
});
