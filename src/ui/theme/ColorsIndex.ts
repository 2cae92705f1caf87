export { ColorTheme } from './ColorTheme';
export { darkColors } from './darkColors';
export { getRandomColor } from './getRandomColor';
export { lightColors } from './lightColors';
export { MagmaGradient } from './MagmaGradient';
export { ThemeSetting } from './ThemeSetting';
export { WebColors } from './WebColors';
export { WebGradients } from './WebGradients';
