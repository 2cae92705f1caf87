/** Draws a part of the page, at the density of the screen. */
export async function takePicture(element: HTMLElement): Promise<HTMLImageElement> {
  const { offsetWidth: width, offsetHeight: height } = element;
  const copy = element.cloneNode(true) as HTMLElement;
  copyStyles(element, copy);
  copy.style.cssText += '; position: static; opacity: 1';

  const scale = window.devicePixelRatio;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}"
    viewBox="0 0 ${width} ${height}"><foreignObject width="${width}" height="${height}">${new XMLSerializer().serializeToString(copy)}</foreignObject></svg>`;
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing)}`;
  await picture.decode();
  return picture;
}

/** The page's style sheets don't reach into a picture. */
function copyStyles(from: Element, to: Element): void {
  const style = getComputedStyle(from);
  (to as HTMLElement).style.cssText = Array.from(style)
    .map((name) => `${name}: ${style.getPropertyValue(name)}`)
    .join('; ');
  Array.from(from.children).forEach((child, at) => {
    const copy = to.children[at];
    if (copy) copyStyles(child, copy);
  });
}
