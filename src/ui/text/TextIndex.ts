export { Text } from './Text';
export { type StyleToken, tokens } from './tokens';
export { type TextVariant, variants } from './variants';
