import type { Description } from './accessibilityDescription.types';

const idByText = new Map<string, string>();

/** A browser takes these texts from other elements: one hidden element for each text serves all controls. */
export const accessibilityDescription = ({ value, hint }: Description): object => {
  const texts = [value, hint].filter((text): text is string => !!text);
  return texts.length > 0 ? { 'aria-describedby': texts.map(getId) } : {};
};

const getId = (text: string) => idByText.get(text) ?? addElement(text);

function addElement(text: string): string {
  const element = document.createElement('span');
  element.id = `description-${idByText.size}`;
  element.hidden = true;
  element.textContent = text;
  document.body.append(element);
  idByText.set(text, element.id);
  return element.id;
}
