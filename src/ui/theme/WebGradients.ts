/**
 * Holds a gradient in CSS notation, one even colour up to its middle.
 */
export const WebGradients = {
  ai: 'linear-gradient(90deg, #e1e0ff 50%, #ffccd4 75%, #ffc66b 100%)',
};
