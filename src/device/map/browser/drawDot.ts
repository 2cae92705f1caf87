/** A disc, drawn finely enough for any screen. */
export function drawDot(color: string, diameter: number, density: number): ImageData {
  const size = Math.ceil(diameter * density);
  const canvas = document.createElement('canvas');
  canvas.width = size;
  canvas.height = size;
  const brush = canvas.getContext('2d');
  if (!brush) throw new Error('This browser draws no pictures.');
  brush.fillStyle = color;
  brush.arc(size / 2, size / 2, size / 2, 0, 2 * Math.PI);
  brush.fill();
  return brush.getImageData(0, 0, size, size);
}
