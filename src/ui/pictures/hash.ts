/** A signed 32-bit number for a text, such as 96354 for "abc". */
export function hash(text: string): number {
  let result = 0;
  for (let at = 0; at < text.length; at++) result = (31 * result + text.charCodeAt(at)) | 0;
  return result;
}
