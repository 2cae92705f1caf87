const idByHint = new Map<string, string>();

/** A browser takes a hint from another element: one hidden element for each text serves all controls. */
export const accessibilityHint = (hint?: string): object =>
  hint ? { 'aria-describedby': idByHint.get(hint) ?? addHint(hint) } : {};

function addHint(hint: string): string {
  const element = document.createElement('span');
  element.id = `hint-${idByHint.size}`;
  element.hidden = true;
  element.textContent = hint;
  document.body.append(element);
  idByHint.set(hint, element.id);
  return element.id;
}
