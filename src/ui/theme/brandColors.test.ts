/*
 * Reads two colours from each agency's file and asks for a contrast with white of at least 4.5,
 * which WCAG AA wants for text of usual size.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

test.each(['pelimo', 'brinvale'])('%s’s colours are readable on white', (agency) => {
  const file = path.join(__dirname, '../../../brands', agency, 'colors.json');
  const { primaryColor, secondaryColor } = JSON.parse(readFileSync(file, 'utf8'));
  expect(contrastWithWhite(primaryColor)).toBeGreaterThanOrEqual(4.5);
  expect(contrastWithWhite(secondaryColor)).toBeGreaterThanOrEqual(4.5);
});

/**
 * Takes `#rrggbb`, makes each channel linear and weighs them into a luminance. White gives 1.05 /
 * 1.05 = 1, black 1.05 / 0.05 = 21.
 */
function contrastWithWhite(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
    const channel = parseInt(color.slice(at, at + 2), 16) / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}
