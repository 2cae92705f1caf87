import type { LineString, Point, Position } from '@/domain/records/Geometry';
import { buildLineString } from './buildLineString';
import { distance } from './distance';

const STRAIGHT_BELOW = 50;
const LONG_ABOVE = 2000;
const STEPS = 50;

/** The curved line between two places when no route is known. */
export class ArcBuilder {
  static buildArc(from: Point, to: Point): LineString {
    const [start, end] = [from.coordinates, to.coordinates];
    const length = distance(from, to);
    if (length < STRAIGHT_BELOW) return buildLineString([start, end]);

    const control = getControlPosition(start, end, length);
    const curve = Array.from({ length: STEPS + 1 }, (_, step) =>
      getCurvePosition(start, control, end, step / STEPS),
    );
    return buildLineString([start, ...curve, end]);
  }
}

/** Bends the line north, or west where it runs due north or south itself. */
const getControlPosition = (start: Position, end: Position, length: number): Position => {
  const bend = length > LONG_ABOVE ? 0.0095 + length / 3_000_000 : 0.0005;
  const longitude = (start[0] + end[0]) / 2;
  const latitude = (start[1] + end[1]) / 2;
  return Math.abs(start[0] - end[0]) < 0.0001
    ? [longitude - bend, latitude]
    : [longitude, latitude + bend];
};

/** On the quadratic Bézier curve, from 0 at its start to 1 at its end. */
const getCurvePosition = (
  start: Position,
  control: Position,
  end: Position,
  at: number,
): Position => {
  const left = 1 - at;
  const blend = (axis: 0 | 1) =>
    left * left * start[axis] + 2 * left * at * control[axis] + at * at * end[axis];
  return [blend(0), blend(1)];
};
