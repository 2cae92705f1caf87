import type { DimensionValue } from 'react-native';

/** A picture's size: either both fixed values or both percentages of the enclosing box, 0 to 100. */
export function validateDimensions(
  heightFixed?: number,
  widthFixed?: number,
  heightPercentage?: number,
  widthPercentage?: number,
): { width: DimensionValue; height: DimensionValue } {
  if (heightFixed && heightPercentage) {
    throw new Error('Both Fixed and Percentage values given for height');
  }
  if (widthFixed && widthPercentage) {
    throw new Error('Both Fixed and Percentage values given for width');
  }
  if (typeof widthPercentage === 'number' && typeof heightPercentage === 'number') {
    if (![widthPercentage, heightPercentage].every((value) => value >= 0 && value <= 100)) {
      throw new Error('Percentage value is out of range');
    }
    return { width: `${widthPercentage}%`, height: `${heightPercentage}%` };
  }
  if (typeof widthFixed === 'number' && typeof heightFixed === 'number') {
    return { width: widthFixed, height: heightFixed };
  }
  throw new Error('One of width or height not given');
}
