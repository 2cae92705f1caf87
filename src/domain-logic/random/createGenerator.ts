/** Draws from [0, 1), the same sequence for the same seed. */
export type Generator = () => number;

/** Bob Jenkins' small fast generator (sfc32), with 53 random bits in each draw. */
export const createGenerator = (seed: string): Generator => {
  let [a, b, c, counter] = [hash(seed, 1), hash(seed, 2), hash(seed, 3), 1];
  const draw32Bits = () => {
    const drawn = (a + b + counter) | 0;
    counter = (counter + 1) | 0;
    a = b ^ (b >>> 9);
    b = (c + (c << 3)) | 0;
    c = (((c << 21) | (c >>> 11)) + drawn) | 0;
    return drawn >>> 0;
  };
  // The first draws still resemble the seed.
  for (let draw = 0; draw < 15; draw += 1) draw32Bits();
  return () => ((draw32Bits() >>> 5) * 2 ** 26 + (draw32Bits() >>> 6)) / 2 ** 53;
};

/** FNV-1a, from a start of its own for each part of the state. */
const hash = (text: string, part: number): number => {
  let result = 0x811c9dc5 ^ part;
  for (let at = 0; at < text.length; at += 1) {
    result = Math.imul(result ^ text.charCodeAt(at), 0x01000193);
  }
  return result;
};
