import { fail } from '../frame/Failure';
import { Reply } from '../frame/Reply';
import { openRoute, type Family } from '../frame/route';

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

/** Also for the page's own origin. */
export function findMedia(name: string): Reply | undefined {
  const drawing = drawings[name];
  return drawing === undefined ? undefined : Reply.svg(drawing);
}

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

const drawings: Record<string, string> = {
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
