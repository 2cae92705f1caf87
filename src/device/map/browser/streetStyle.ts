import type {
  ExpressionSpecification,
  LineLayerSpecification,
  StyleSpecification,
} from 'maplibre-gl';

// Quiet enough that zones, routes and vehicles stand out.
const land = '#f3f2ee';
const water = '#c9dfea';
const park = '#dcead3';
const street = '#ffffff';
const kerb = '#dedcd4';
const lettering = '#6f7680';

/** Layers that the app's own shapes are put under. */
export const NAMES = 'names';
export const ABOVE_LINES = 'above-lines';

/** The streets of the stand-in, served by the page's own origin. Letters are drawn by the browser. */
export const streetStyle = (origin: string): StyleSpecification => ({
  version: 8,
  sources: { streets: { type: 'geojson', data: `${origin}/media/streets.json` } },
  layers: [
    { id: 'land', type: 'background', paint: { 'background-color': land } },
    area('water', water),
    area('park', park),
    way('street-kerb', 'street', kerb, kerbWidth(1)),
    way('mainStreet-kerb', 'mainStreet', kerb, kerbWidth(1.8)),
    way('street', 'street', street, width(1)),
    way('mainStreet', 'mainStreet', street, width(1.8)),
    {
      id: NAMES,
      type: 'symbol',
      source: 'streets',
      minzoom: 14,
      filter: ['has', 'name'],
      layout: {
        'symbol-placement': 'line',
        'symbol-spacing': 320,
        'text-field': ['get', 'name'],
        'text-font': ['Roboto', 'Helvetica Neue', 'Arial'],
        'text-size': ['interpolate', ['linear'], ['zoom'], 14, 10, 17, 13],
      },
      paint: { 'text-color': lettering, 'text-halo-color': street, 'text-halo-width': 1.4 },
    },
    { id: ABOVE_LINES, type: 'background', layout: { visibility: 'none' } },
  ],
});

const area = (kind: string, color: string): StyleSpecification['layers'][number] => ({
  id: kind,
  type: 'fill',
  source: 'streets',
  filter: ['==', ['get', 'kind'], kind],
  paint: { 'fill-color': color },
});

const way = (
  id: string,
  kind: string,
  color: string,
  lineWidth: ExpressionSpecification,
): LineLayerSpecification => ({
  id,
  type: 'line',
  source: 'streets',
  filter: ['==', ['get', 'kind'], kind],
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': lineWidth },
});

function width(times: number, border = 0): ExpressionSpecification {
  const at = (points: number) => points * times + border;
  return [
    ...(['interpolate', ['exponential', 1.6], ['zoom']] as const),
    ...[11, at(0.8), 14, at(3.5), 17, at(14), 20, at(60)],
  ] as ExpressionSpecification;
}

function kerbWidth(times: number): ExpressionSpecification {
  return width(times, 1.6);
}
