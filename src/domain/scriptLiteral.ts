/** A value as it can stand in the script of a page: nothing in it ends the script or a line. */
export const scriptLiteral = (value: string | null): string =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
