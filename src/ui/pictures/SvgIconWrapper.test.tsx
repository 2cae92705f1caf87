import { isHiddenFromAccessibility, render } from '@testing-library/react-native';
import { SvgIcon } from './SvgIcon';
import { SvgIconWrapper } from './SvgIconWrapper';
import { validateDimensions } from './validateDimensions';

const BOTH_HEIGHTS = 'Both Fixed and Percentage values given for height';
const BOTH_WIDTHS = 'Both Fixed and Percentage values given for width';
const OUT_OF_RANGE = 'Percentage value is out of range';
const MISSING = 'One of width or height not given';

// Heights stand before widths, fixed values before percentages.
test.each([
  [[56, 40], { width: 40, height: 56 }],
  [[0, 0], { width: 0, height: 0 }],
  [[undefined, undefined, 0, 100], { width: '100%', height: '0%' }],
  [[0, undefined, 50, 50], { width: '50%', height: '50%' }],
])('%j gives %j', (dimensions, size) => {
  expect(validateDimensions(...dimensions)).toEqual(size);
});

test.each([
  [[10, 9, 50, 9], BOTH_HEIGHTS],
  [[10, 9, undefined, 9], BOTH_WIDTHS],
  [[undefined, undefined, 100.5, 50], OUT_OF_RANGE],
  [[undefined, undefined, 50, -1], OUT_OF_RANGE],
  [[undefined, 40], MISSING],
  [[undefined, 40, 50], MISSING],
])('%j is refused: %s', (dimensions, message) => {
  expect(() => validateDimensions(...dimensions)).toThrow(message);
});

test('every numbered picture draws, hidden from screen readers, and a number without one draws nothing', () => {
  for (let icon = 0; icon <= 22; icon++) {
    const { root } = render(<SvgIconWrapper icon={icon} widthFixed={40} heightFixed={40} />);
    expect(isHiddenFromAccessibility(root)).toBe(true);
  }
  expect(SvgIcon[22]).toBe('DestinationMarker');
  expect(
    render(<SvgIconWrapper icon={23 as SvgIcon} widthFixed={40} heightFixed={40} />).toJSON(),
  ).toBeNull();
});
