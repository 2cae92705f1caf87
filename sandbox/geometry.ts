/*
 * Does flat-map geometry on longitude and latitude pairs: lengths, directions, places along a
 * line, a point-in-ring test and polyline encoding. Degrees of longitude are shrunk by the cosine
 * of the latitude and then treated like degrees of latitude, which suits short distances.
 */
import type { Position } from '@/domain/records/Geometry';

const metresPerDegree = 111_320;

/** Metres, exact enough within a city. */
export function distance([lngA, latA]: Position, [lngB, latB]: Position): number {
  // At latitude 60 the cosine is 0.5, so 0.01 degrees of longitude count as about 557 metres
  // instead of 1113.
  const squeeze = Math.cos((((latA + latB) / 2) * Math.PI) / 180);
  return metresPerDegree * Math.hypot((lngB - lngA) * squeeze, latB - latA);
}

/** Degrees clockwise from north, from 0 to below 360. */
export function bearing([lngA, latA]: Position, [lngB, latB]: Position): number {
  const squeeze = Math.cos((latA * Math.PI) / 180);
  const degrees = (Math.atan2((lngB - lngA) * squeeze, latB - latA) * 180) / Math.PI;
  // `atan2` gives -180 to 180, so west comes as -90 and turns into 270. The remainder is taken
  // after rounding, as 359.7 would otherwise end as 360.
  return Math.round(degrees + 360) % 360;
}

export function lengthOf(line: Position[]): number {
  return line.slice(1).reduce((sum, to, at) => sum + distance(line[at] ?? to, to), 0);
}

/** The place so many metres along a line, the direction there, and what of the line lies ahead. */
export function follow(line: Position[], metres: number) {
  let left = Math.max(0, metres);
  for (const [at, to] of line.slice(1).entries()) {
    const from = line[at] ?? to;
    const length = distance(from, to);
    // A piece between two equal points has no direction and would divide zero by zero, so it is
    // passed over.
    if (left <= length && length > 0) {
      const position = between(from, to, left / length);
      // `at` counts from the second point, so `at + 1` is the index of `to`, the first corner
      // still ahead.
      return { position, bearing: bearing(from, to), ahead: [position, ...line.slice(at + 1)] };
    }
    left -= length;
  }
  // Reached when the metres exceed the line: the answer stays at its end and keeps the direction
  // of the last piece.
  const [last, before] = [line.at(-1), line.at(-2)];
  if (!last) throw new Error('There is no way along an empty line.');
  return { position: last, bearing: before ? bearing(before, last) : 0, ahead: [last] };
}

/** A place so many metres to the right of someone who looks along the bearing. */
export function moveAside(from: Position, bearingDegrees: number, metres: number): Position {
  const [longitude, latitude] = from;
  // Right of the bearing is 90 degrees further clockwise. Looking north, the angle is 90, so sine
  // 1 moves the place east and cosine 0 leaves the latitude.
  const angle = ((bearingDegrees + 90) * Math.PI) / 180;
  const squeeze = Math.cos((latitude * Math.PI) / 180);
  return [
    roundDegrees(longitude + (Math.sin(angle) * metres) / (metresPerDegree * squeeze)),
    roundDegrees(latitude + (Math.cos(angle) * metres) / metresPerDegree),
  ];
}

export const between = (a: Position, b: Position, share: number): Position => [
  roundDegrees(a[0] + (b[0] - a[0]) * share),
  roundDegrees(a[1] + (b[1] - a[1]) * share),
];

export function isInside([x, y]: Position, ring: Position[]): boolean {
  let isIn = false;
  ring.forEach(([x1, y1], at) => {
    const [x2, y2] = ring[(at + 1) % ring.length] ?? [x1, y1];
    // Counts the edges crossed on the way towards greater x; an odd number means inside. The first
    // test also rules out level edges, where the division would be by zero.
    if (y1 > y !== y2 > y && x < ((x2 - x1) * (y - y1)) / (y2 - y1) + x1) isIn = !isIn;
  });
  return isIn;
}

/** An encoded polyline of precision 5; the format wants the latitude first. */
export function encodeLine(line: Position[]): string {
  let [lastLatitude, lastLongitude] = [0, 0];
  return line
    .map(([longitude, latitude]) => {
      // Differences are taken between rounded whole numbers, so rounding errors don't add up along
      // the line.
      const [y, x] = [Math.round(latitude * 1e5), Math.round(longitude * 1e5)];
      const text = encodeNumber(y - lastLatitude) + encodeNumber(x - lastLongitude);
      [lastLatitude, lastLongitude] = [y, x];
      return text;
    })
    .join('');
}

function encodeNumber(number: number): string {
  // The lowest bit holds the sign: 1 becomes 2, and -1 becomes 1.
  let rest = number < 0 ? ~(number << 1) : number << 1;
  let text = '';
  // Five bits go out at a time, lowest first; 0x20 marks that more follow.
  while (rest >= 0x20) {
    text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
    rest >>= 5;
  }
  return text + String.fromCharCode(rest + 63);
}

export const roundDegrees = (degrees: number) => Math.round(degrees * 1e5) / 1e5;
