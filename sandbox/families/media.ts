import { fail } from '../frame/Failure';
import { Reply } from '../frame/Reply';
import { openRoute, type Family } from '../frame/route';
import { allStreets } from '../streets';

/** Drawn pictures for what the platform's records show: `/media/logo.svg` and the like. */
export const mediaFamily: Family = {
  routes: [
    openRoute(
      'GET /media/{name}',
      ({ params }) => findMedia(params.name) ?? fail('NotFoundError', 'There is no such picture.'),
      { host: 'both' },
    ),
  ],
};

/** Pictures, and `streets.json`: the streets, parks and water of the cities for the browser's map. */
export function findMedia(name: string): Reply | undefined {
  if (name === 'streets.json') return new Reply(200, jsonType, streets());
  const drawing = drawings[name];
  return drawing === undefined ? undefined : Reply.svg(drawing);
}

const jsonType = { 'Content-Type': 'application/json', 'Cache-Control': 'max-age=3600' };
let streetsText: string | undefined;
const streets = () => (streetsText ??= JSON.stringify(allStreets()));

const draw = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

const person = (background: string, skin: string, hair: string, coat: string) =>
  draw(
    240,
    240,
    `<rect width="240" height="240" fill="${background}"/>
    <path d="M30 240c0-56 38-84 90-84s90 28 90 84z" fill="${coat}"/>
    <circle cx="120" cy="102" r="52" fill="${skin}"/>
    <path d="M66 100c-4-48 28-68 56-68s56 22 52 68c-16-8-26-24-30-36-18 22-50 34-78 36z" fill="${hair}"/>`,
  );

const vehicle = (background: string, body: string) =>
  draw(
    320,
    200,
    `<rect width="320" height="200" fill="${background}"/><rect y="150" width="320" height="50" fill="#cfd5dc"/>
    <path d="M50 150V74q0-18 18-18h150q14 0 24 12l30 34q6 8 6 18v30z" fill="${body}"/>
    <path d="M66 70h44v34H66zm54 0h44v34h-44zm54 0h40l26 34h-66z" fill="#dff1fb"/>
    <g fill="#2b3440"><circle cx="98" cy="152" r="20"/><circle cx="226" cy="152" r="20"/></g>
    <g fill="#aeb8c4"><circle cx="98" cy="152" r="8"/><circle cx="226" cy="152" r="8"/></g>`,
  );

const scene = (content: string) =>
  draw(
    360,
    300,
    `<rect width="360" height="300" fill="#eaf4fb"/><rect y="220" width="360" height="80" fill="#cfe3c4"/>
    <path d="M0 236h360v34H0z" fill="#aab4c0"/>${content}`,
  );
const house = (x: number, colour: string) =>
  `<path d="M${x} 220v-70l36-30 36 30v70z" fill="${colour}"/><path d="M${x + 26} 220v-32h20v32z" fill="#fff"/>`;
const bus = (x: number) =>
  `<rect x="${x}" y="176" width="110" height="66" rx="12" fill="#1d5fa8"/>
  <path d="M${x + 10} 186h26v22h-26zm32 0h26v22h-26zm32 0h26v22h-26z" fill="#dff1fb"/>
  <circle cx="${x + 28}" cy="244" r="11" fill="#2b3440"/><circle cx="${x + 84}" cy="244" r="11" fill="#2b3440"/>`;

const drawings: Record<string, string> = {
  'guide-1.svg': scene(house(24, '#e6a11c') + house(262, '#3d8f6b') + bus(126)),
  'guide-2.svg': scene(
    `${house(40, '#b5652b')}<rect x="190" y="50" width="100" height="180" rx="14" fill="#2b3440"/>
    <rect x="198" y="62" width="84" height="152" rx="6" fill="#fff"/>
    <path d="M240 92a22 22 0 0 1 22 22c0 16-22 38-22 38s-22-22-22-38a22 22 0 0 1 22-22z" fill="#c8372d"/>
    <rect x="208" y="176" width="64" height="20" rx="10" fill="#1d5fa8"/>`,
  ),
  'guide-3.svg': scene(
    `${house(20, '#5b4a8a')}${bus(220)}<circle cx="150" cy="150" r="14" fill="#a87250"/>
    <path d="M136 168h28l6 44h-12l-4 30h-8l-4-30h-12z" fill="#2f6b4f"/>`,
  ),
  'logo.svg': draw(
    240,
    80,
    `<rect x="4" y="12" width="56" height="56" rx="16" fill="#1d5fa8"/>
    <path d="M16 46q16-22 32 0" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round"/>
    <path d="M76 30h120M76 50h80" stroke="#1d5fa8" stroke-width="10" stroke-linecap="round"/>`,
  ),
  'rider.svg': person('#e3edf7', '#e0b48f', '#4b3325', '#356a9c'),
  'driver.svg': person('#efe9dd', '#a87250', '#1f1a17', '#2f6b4f'),
  'driver-2.svg': person('#e9e3f3', '#f0c9a8', '#b5652b', '#5b4a8a'),
  'minibus.svg': vehicle('#eaf4fb', '#1d5fa8'),
  'night.svg': vehicle('#2a3350', '#e6a11c'),
  'taxi.svg': vehicle('#fbf6e6', '#3d8f6b'),
};
