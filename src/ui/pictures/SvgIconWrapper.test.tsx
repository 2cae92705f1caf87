import { isHiddenFromAccessibility, render } from '@testing-library/react-native';
import { SvgIcon } from './SvgIcon';
import { SvgIconWrapper } from './SvgIconWrapper';
import { validateDimensions } from './validateDimensions';

const BOTH_HEIGHTS = 'Both Fixed and Percentage values given for height';
const BOTH_WIDTHS = 'Both Fixed and Percentage values given for width';
const OUT_OF_RANGE = 'Percentage value is out of range';
const MISSING = 'One of width or height not given';

test.each([
  [
    { widthFixed: 40, heightFixed: 56 },
    { width: 40, height: 56 },
  ],
  [
    { widthFixed: 0, heightFixed: 0 },
    { width: 0, height: 0 },
  ],
  [
    { widthPercentage: 100, heightPercentage: 0 },
    { width: '100%', height: '0%' },
  ],
  [
    { heightFixed: 0, heightPercentage: 50, widthPercentage: 50 },
    { width: '50%', height: '50%' },
  ],
])('%j gives %j', (dimensions, size) => {
  expect(validateDimensions(dimensions)).toEqual(size);
});

test.each([
  [{ widthFixed: 9, widthPercentage: 9, heightFixed: 10, heightPercentage: 50 }, BOTH_HEIGHTS],
  [{ widthFixed: 9, widthPercentage: 9, heightFixed: 10 }, BOTH_WIDTHS],
  [{ widthPercentage: 50, heightPercentage: 100.5 }, OUT_OF_RANGE],
  [{ widthPercentage: -1, heightPercentage: 50 }, OUT_OF_RANGE],
  [{ widthFixed: 40 }, MISSING],
  [{ widthFixed: 40, heightPercentage: 50 }, MISSING],
])('%j is refused: %s', (dimensions, message) => {
  expect(() => validateDimensions(dimensions)).toThrow(message);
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
