import type { MapCoordinate } from '@/device/map/MapView.types';

/** Moves steadily from place to place, frame by frame. */
export class Glide {
  private target: MapCoordinate;
  private frame: number | null = null;
  private handleEnd: (() => void) | null = null;

  constructor(
    /** Where it is now. */
    public position: MapCoordinate,
  ) {
    this.target = position;
  }

  /** Begins where a running glide has come to, and ends that one. */
  start(
    target: MapCoordinate,
    duration: number,
    onMove: (position: MapCoordinate) => void,
    onEnd?: () => void,
  ): void {
    if (target.latitude === this.target.latitude && target.longitude === this.target.longitude) {
      return;
    }
    this.end();
    this.target = target;
    this.handleEnd = onEnd ?? null;

    const from = this.position;
    const startedAt = performance.now();
    const move = () => {
      const share = Math.min(1, (performance.now() - startedAt) / duration);
      this.position = {
        latitude: from.latitude + (target.latitude - from.latitude) * share,
        longitude: from.longitude + (target.longitude - from.longitude) * share,
      };
      onMove(this.position);
      if (share < 1) this.frame = requestAnimationFrame(move);
      else this.end();
    };
    this.frame = requestAnimationFrame(move);
  }

  /** Ends the glide without calling its `onEnd`. */
  stop(): void {
    this.handleEnd = null;
    this.end();
  }

  private end(): void {
    if (this.frame !== null) cancelAnimationFrame(this.frame);
    this.frame = null;
    const handleEnd = this.handleEnd;
    this.handleEnd = null;
    handleEnd?.();
  }
}
