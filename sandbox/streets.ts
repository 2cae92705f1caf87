/*
 * Builds a grid of streets for each city and answers where places, houses, corners and drives lie
 * on it. The constructor lays the rows and then the columns, which fills a shared map of nodes,
 * joined by edges, and a list of streets. Inside, places are metres from the centre or blocks;
 * they become longitude and latitude on the way out. Most lookups go through `snap`, which finds
 * the closest point on a street, and a drive then searches the nodes between two such points.
 * `streetsOf` keeps the network of each city, and with it the drives already found.
 */
import type { Feature, FeatureCollection, Position } from '@/domain/records/Geometry';
import { cities, type City } from './cities';
import { distance, follow, roundDegrees } from './geometry';

/**
 * A small made-up street network around each organisation's centre. Vehicles drive on it, service areas
 * follow it, and the browser's map draws it.
 */

/** Metres east and north of the city's centre. */
type Spot = [x: number, y: number];
type Node = { spot: Spot; neighbours: Edge[] };
/**
 * `to` is a node's id. Each stretch is stored at both of its ends, so that it can be driven either
 * way.
 */
type Edge = { to: number; length: number; street: Street };
type Street = {
  name: string;
  isMain: boolean;
  /**
   * Node ids from west to east or from south to north. Two that follow each other are joined by a
   * straight stretch, which `snap` relies on.
   */
  nodes: number[];
  /** Metres from the end of the city, by which houses are numbered. */
  start: number;
};

type Corner = { column: number; row: number; position: Position; name: string };

export type StreetPoint = { position: Position; street: string; houseNumber: number };

/**
 * Counted from the centre to each side: columns run from -12 to 12 and rows from -9 to 9. The
 * lists of street names hold 19 entries to match the rows.
 */
const columns = 12;
const rows = 9;
const blockWidth = 380;
const blockHeight = 330;
const houseWidth = 25;
const metresPerDegree = 111_320;

/** Corners in blocks from the centre; no street runs inside. */
const parks: [west: number, south: number, east: number, north: number][] = [
  [-6, 1, -4, 3],
  [3, -5, 6, -3],
  [8, 2, 9, 4],
  [-1, -6, 0, -5],
];

export class Streets {
  private readonly nodes = new Map<number, Node>();
  private readonly streets: Street[] = [];
  private readonly corners: Corner[];
  private readonly routes = new Map<string, Position[]>();

  constructor(private readonly city: City) {
    for (const row of range(-rows, rows)) {
      // Every third row and every fourth column is a main street. Negative ones count too: -9 % 3
      // is -0, which equals 0.
      this.lay(this.rowName(row), row % 3 === 0, (column) => [column, row], columns, blockWidth);
    }
    for (const column of range(-columns, columns)) {
      this.lay(
        this.columnName(column),
        column % 4 === 0,
        (row) => [column, row],
        rows,
        blockHeight,
      );
    }
    this.corners = this.cornersWithin(-columns, -rows, columns, rows);
  }

  /** The corner of two streets, counted in blocks from the centre. */
  corner = (column: number, row: number): Position => this.toPosition(spotAt(column, row));

  /** The way round some blocks, along the streets. */
  ring(west: number, south: number, east: number, north: number): Position[] {
    // Runs counter-clockwise from the south-west corner and ends there again, as a polygon needs.
    // For the block from 0, 0 to 1, 1 it gives (0, 0), (1, 0), (1, 1), (0, 1), (0, 0).
    const edge = [
      ...range(west, east).map((column) => [column, south]),
      ...range(south + 1, north).map((row) => [east, row]),
      ...range(east - 1, west).map((column) => [column, north]),
      ...range(north - 1, south).map((row) => [west, row]),
    ];
    return edge.map(([column = 0, row = 0]) => this.corner(column, row));
  }

  /** Street corners within some blocks, none in parks or water. */
  cornersWithin(west: number, south: number, east: number, north: number): Corner[] {
    return range(south, north).flatMap((row) =>
      range(west, east)
        .filter((column) => this.isBuilt(column, row))
        .map((column) => ({
          column,
          row,
          position: this.corner(column, row),
          name: `${this.rowName(row)} / ${this.columnName(column)}`,
        })),
    );
  }

  /** The nearest point on a street. */
  nearest(position: Position): StreetPoint {
    const point = this.snap(this.toSpot(position));
    return {
      position: this.toPosition(point.spot),
      street: point.street.name,
      houseNumber: this.numberOf(point),
    };
  }

  /** Where a house stands. */
  house(street: string, houseNumber: number): Position | undefined {
    // This is the middle of the house's plot. Number 9 stands at 112.5 metres, within the plot
    // from 100 to 125 that `numberOf` counts as 9.
    const metres = (houseNumber * houseWidth) / 2;
    const pieces = this.streets.filter(({ name }) => name.toLowerCase() === street.toLowerCase());
    // The pieces of a street are stored by rising `start`, so the last one that begins at or
    // before the house is taken. A number below them all falls to the first piece, and an unknown
    // street gives undefined.
    const piece = pieces.findLast(({ start }) => start <= metres) ?? pieces[0];
    return piece && follow(this.lineOf(piece), metres - piece.start).position;
  }

  nearestCorner(to: Position, isWanted: (corner: Corner) => boolean = () => true): Corner {
    const away = ({ position }: Corner) => distance(position, to);
    // At least one corner must pass `isWanted`, because reduce throws on an empty array.
    return this.corners.filter(isWanted).reduce((a, b) => (away(b) < away(a) ? b : a));
  }

  /** Finds the house in a street that is nearest to a place. */
  nearestHouse(street: string, to: Position): number {
    // The name must match exactly here, while `house` ignores case. An unknown name leaves no
    // pieces, and `snap` then throws.
    const pieces = this.streets.filter(({ name }) => name === street);
    return this.numberOf(this.snap(this.toSpot(to), pieces));
  }

  get names(): string[] {
    return [...new Set(this.streets.map(({ name }) => name))];
  }

  /** The shortest drive between two places, from the street nearest to each. */
  route(from: Position, to: Position): Position[] {
    const key = `${from} ${to}`;
    const route = this.routes.get(key) ?? this.findRoute(from, to);
    // The whole cache is emptied once it has grown past 1000 drives. Callers get the cached array
    // itself, so they must not change it.
    if (this.routes.size > 1000) this.routes.clear();
    this.routes.set(key, route);
    return route;
  }

  private findRoute(from: Position, to: Position): Position[] {
    const start = this.snap(this.toSpot(from));
    const end = this.snap(this.toSpot(to));
    // Both places lie on the same stretch, so the drive is a straight line. The search below would
    // lead through a corner and back.
    if (start.a === end.a && start.b === end.b) {
      return [start.spot, end.spot].map((spot) => this.toPosition(spot));
    }

    // Dijkstra's search begins from both ends of the first stretch, each at the cost of reaching
    // it from the start. This lets the drive set off in either direction.
    const costs = new Map([start.a, start.b].map((at) => [at, this.between(at, start.spot)]));
    const cameFrom = new Map<number, number>();
    const open = new Set(costs.keys());
    while (open.size > 0) {
      // Takes the cheapest open corner by looking at them all, which is quick enough for a grid of
      // at most 475.
      const at = [...open].reduce((a, b) => ((costs.get(b) ?? 0) < (costs.get(a) ?? 0) ? b : a));
      open.delete(at);
      for (const { to: next, length } of this.node(at).neighbours) {
        const cost = (costs.get(at) ?? 0) + length;
        if (cost >= (costs.get(next) ?? Infinity)) continue;
        costs.set(next, cost);
        cameFrom.set(next, at);
        open.add(next);
      }
    }

    const total = (at: number) => (costs.get(at) ?? Infinity) + this.between(at, end.spot);
    // Enters the last stretch from the end that makes the whole drive shorter, then walks back
    // through `cameFrom` to a corner without an entry, where the search began.
    let at: number | undefined = total(end.a) <= total(end.b) ? end.a : end.b;
    const spots = [end.spot];
    while (at !== undefined) {
      spots.unshift(this.node(at).spot);
      at = cameFrom.get(at);
    }
    // A place that lies at a corner would appear twice, as the snapped point and as the node. Such
    // repeats are dropped after rounding, when both read the same.
    return [start.spot, ...spots]
      .map((spot) => this.toPosition(spot))
      .filter((position, at, all) => at === 0 || position.join() !== all[at - 1]?.join());
  }

  /** For the map: `kind` is street, mainStreet, park or water. */
  features(): Feature[] {
    // The shore is drawn every 250 metres, from 10 km west to 10 km east. The ring then goes 12 km
    // out to sea and returns to its first point to close.
    const coast = range(-40, 40).map((step): Spot => [step * 250, this.coastAt(step * 250)]);
    const open = this.seaSide * 12_000;
    const water: Spot[] = [...coast, [10_000, open], [-10_000, open], coast[0] ?? [0, 0]];
    const polygon = (kind: string, ring: Position[]): Feature => ({
      type: 'Feature',
      properties: { kind },
      geometry: { type: 'Polygon', coordinates: [ring] },
    });
    return [
      polygon('water', water.map(this.toPosition)),
      ...parks.map((corners) => polygon('park', this.ring(...corners))),
      ...this.streets.map((street): Feature => ({
        type: 'Feature',
        properties: { kind: street.isMain ? 'mainStreet' : 'street', name: street.name },
        geometry: {
          type: 'LineString',
          coordinates: this.lineOf(street),
        },
      })),
      ...this.outskirts(),
    ];
  }

  /** Around the city, for the map alone: its streets go on for a while, the main ones further. */
  private outskirts(): Feature[] {
    const isCity = ([column, row]: Spot) => Math.abs(column) <= columns && Math.abs(row) <= rows;
    // With 1.6 times the city's reach, side streets end at column 19 and row 14, while main
    // streets go on to column 26 and row 30.
    const isSuburb = ([column, row]: Spot) =>
      Math.abs(column) <= 1.6 * columns && Math.abs(row) <= 1.6 * rows;

    const draw = (isMain: boolean, line: Spot[]): Feature[] => {
      const pieces: Spot[][] = [[]];
      line.forEach((corner, at) => {
        const isDrawn = this.isAshore(...corner) && (isMain || isSuburb(corner));
        // A stretch with both ends in the city is already among the real streets, so the line is
        // broken there. Going east, column 12 starts a new piece that leads out to 13; the single
        // corners left over inside are filtered out below.
        const isKnown = isCity(corner) && isCity(line[at + 1] ?? corner);
        if (isDrawn) pieces.at(-1)?.push(corner);
        if (!isDrawn || isKnown) pieces.push([]);
      });
      return pieces
        .filter(({ length }) => length > 1)
        .map((piece) => ({
          type: 'Feature',
          properties: { kind: isMain ? 'mainStreet' : 'street' },
          geometry: { type: 'LineString', coordinates: piece.map((each) => this.corner(...each)) },
        }));
    };
    const [across, along] = [range(-26, 26), range(-30, 30)];
    return [
      ...along.flatMap((row) =>
        draw(
          row % 3 === 0,
          across.map((column) => [column, row]),
        ),
      ),
      ...across.flatMap((column) =>
        draw(
          column % 4 === 0,
          along.map((row) => [column, row]),
        ),
      ),
    ];
  }

  /**
   * Shifts the row to an index from 0: row -9 has the first name and row 0 the tenth, such as
   * Juniper Street.
   */
  private rowName = (row: number) => streetNames[this.city.language].names[row + rows] ?? '';

  private columnName = (column: number) =>
    streetNames[this.city.language].crossNames(column + columns + 1);

  /** The sea lies north or south of the city. */
  private get seaSide(): 1 | -1 {
    return this.city.sea === 'north' ? 1 : -1;
  }

  /**
   * The shore swings between 2210 and 2890 metres from the centre. The outermost row on that side
   * lies beyond it everywhere, so its street is never laid.
   */
  private coastAt = (x: number) =>
    this.seaSide * (2550 + 220 * Math.sin(x / 900) + 120 * Math.sin(x / 330));

  private isBuilt(column: number, row: number): boolean {
    // Corners on a park's edge are still built, so that streets lead round it. A park one block
    // wide has no corner inside and cuts no street.
    const isInPark = parks.some(
      ([west, south, east, north]) => column > west && column < east && row > south && row < north,
    );
    return this.isAshore(column, row) && !isInPark;
  }

  private isAshore(column: number, row: number): boolean {
    const [x, y] = spotAt(column, row);
    // Multiplying both sides by `seaSide` turns a southern sea round, so that one comparison
    // serves both. Corners within 60 metres of the shore count as water.
    return y * this.seaSide < this.coastAt(x) * this.seaSide - 60;
  }

  /** A line of corners. Where water or a park cuts it, the street goes on behind under the same name. */
  private lay(
    name: string,
    isMain: boolean,
    cornerAt: (step: number) => [column: number, row: number],
    reach: number,
    blockSize: number,
  ): void {
    let street: Street = { name, isMain, nodes: [], start: 0 };
    const close = (next = 0) => {
      // A corner left alone between two gaps has no stretch to drive on, so it makes no street.
      if (street.nodes.length > 1) this.streets.push(street);
      street = { name, isMain, nodes: [], start: next };
    };
    for (const step of range(-reach, reach)) {
      const [column, row] = cornerAt(step);
      if (!this.isBuilt(column, row)) {
        // House numbers count on across the gap. On row -4 the park takes columns 4 and 5, so the
        // next piece starts at (5 + 1 + 12) * 380 = 6840 metres, with house number 547.
        close((step + 1 + reach) * blockSize);
        continue;
      }
      // A row and a column that cross get the same id and so share one node, which is what joins
      // them. The centre is 912; column values stay below 100, so ids can't clash.
      const id = (row + rows) * 100 + column + columns;
      const spot = spotAt(column, row);
      const node = this.nodes.get(id) ?? { spot, neighbours: [] };
      this.nodes.set(id, node);
      const last = street.nodes.at(-1);
      if (last !== undefined) {
        const length = span(this.node(last).spot, spot);
        this.node(last).neighbours.push({ to: id, length, street });
        node.neighbours.push({ to: last, length, street });
      }
      street.nodes.push(id);
    }
    close();
  }

  /**
   * Gives odd numbers only, one for each 25 metres: below 25 it is 1, from 25 on it is 3.
   */
  private numberOf = ({ street, along }: { street: Street; along: number }) =>
    1 + 2 * Math.floor((street.start + along) / houseWidth);

  private lineOf = ({ nodes }: Street) => nodes.map((id) => this.toPosition(this.node(id).spot));

  private node(id: number): Node {
    const node = this.nodes.get(id);
    if (!node) throw new Error(`There is no street corner ${id}.`);
    return node;
  }

  /**
   * Gives metres, unlike the function of the same name at the end, which gives a point.
   */
  private between = (at: number, spot: Spot) => span(this.node(at).spot, spot);

  private snap(spot: Spot, among = this.streets) {
    let best = { away: Infinity, spot, a: 0, b: 0, along: 0, street: among[0] };
    for (const street of among) {
      let along = 0;
      street.nodes.slice(1).forEach((b, index) => {
        const a = street.nodes[index] ?? b;
        const [from, to] = [this.node(a).spot, this.node(b).spot];
        const length = span(from, to);
        // Projects the place onto the stretch: 0 is its first corner, 1 its second. Clamping keeps
        // a place beyond either end at that corner.
        const share = clamp(dot(minus(spot, from), minus(to, from)) / length ** 2);
        const point = between(from, to, share);
        const away = span(point, spot);
        // At a tie the street found first wins, so a place exactly at a crossing belongs to the
        // row, since rows are laid first.
        if (away < best.away) {
          best = { away, spot: point, a, b, along: along + share * length, street };
        }
        along += length;
      });
    }
    if (!best.street) throw new Error('The city has no streets.');
    return { ...best, street: best.street };
  }

  /**
   * An arrow function, because `features` passes it to `map` without its object.
   */
  toPosition = ([x, y]: Spot): Position => {
    const [longitude, latitude] = this.city.centre;
    return [
      roundDegrees(longitude + x / (metresPerDegree * this.squeeze)),
      roundDegrees(latitude + y / metresPerDegree),
    ];
  };

  private toSpot([longitude, latitude]: Position): Spot {
    const [centreLongitude, centreLatitude] = this.city.centre;
    return [
      (longitude - centreLongitude) * metresPerDegree * this.squeeze,
      (latitude - centreLatitude) * metresPerDegree,
    ];
  }

  /** Degrees of longitude are shorter away from the equator. */
  private get squeeze(): number {
    // At 60 degrees north this is 0.5, so a degree of longitude spans 55,660 metres. Both
    // conversions use it, so that one undoes the other.
    return Math.cos((this.city.centre[1] * Math.PI) / 180);
  }
}

/**
 * The key is the city object itself; an equal copy would get a network and a route cache of its
 * own.
 */
const known = new Map<City, Streets>();

export function streetsOf(city: City): Streets {
  const streets = known.get(city) ?? new Streets(city);
  known.set(city, streets);
  return streets;
}

export const allStreets = (): FeatureCollection => ({
  type: 'FeatureCollection',
  features: cities.flatMap((city) => streetsOf(city).features()),
});

const streetNames = {
  en: {
    names: [
      ...['Alder', 'Birch', 'Cedar', 'Dogwood', 'Elm', 'Fir', 'Grove', 'Hazel', 'Ivy', 'Juniper'],
      ...['Kestrel', 'Laurel', 'Maple', 'Nettle', 'Oak', 'Poplar', 'Quince', 'Rowan', 'Spruce'],
    ].map((tree) => `${tree} Street`),
    crossNames: (number: number) => `${ordinal(number)} Avenue`,
  },
  nb: {
    names: [
      ...['Alm', 'Bjørke', 'Einer', 'Furu', 'Gran', 'Hassel', 'Heste', 'Kirke', 'Kløver', 'Lønne'],
      ...['Mølle', 'Nype', 'Or', 'Pil', 'Rogne', 'Selje', 'Skole', 'Torv', 'Vinkel'],
    ].map((word) => `${word}gata`),
    crossNames: (number: number) => `${number}. tverrvei`,
  },
  ja: {
    names: [
      ...['桜', '梅', '松', '竹', '藤', '楓', '桃', '柳', '椿', '菊'],
      ...['蓮', '萩', '桐', '杉', '橘', '菫', '葵', '銀杏', '楠'],
    ].map((plant) => `${plant}通り`),
    crossNames: (number: number) => `${number}条通り`,
  },
};

function ordinal(number: number): string {
  // 11, 12 and 13 take "th", but 21 becomes 21st. The empty entry for 0 and the absent ones from 4
  // on fall through to "th" as well.
  const isTeen = number % 100 > 10 && number % 100 < 14;
  return `${number}${(!isTeen && ['', 'st', 'nd', 'rd'][number % 10]) || 'th'}`;
}

/** Streets bend a little, as they do. */
const spotAt = (column: number, row: number): Spot => [
  column * blockWidth + 70 * Math.sin(row * 0.5 + column * 0.15),
  row * blockHeight + 60 * Math.sin(column * 0.4 + row * 0.2),
];

/**
 * Both ends are included, and it counts down when `to` is smaller: from 2 to 0 gives 2, 1, 0.
 * Equal ends give one number.
 */
const range = (from: number, to: number): number[] =>
  Array.from({ length: Math.abs(to - from) + 1 }, (_, at) => from + at * Math.sign(to - from));
const minus = (a: Spot, b: Spot): Spot => [a[0] - b[0], a[1] - b[1]];
const dot = (a: Spot, b: Spot) => a[0] * b[0] + a[1] * b[1];
const span = (a: Spot, b: Spot) => Math.hypot(...minus(a, b));
const clamp = (share: number) => Math.min(1, Math.max(0, share));
const between = (a: Spot, b: Spot, share: number): Spot => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];
