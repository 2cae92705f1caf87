/**
 * The one time of the stand-in. Everything that depends on time is worked out from it when a call comes
 * in, so advancing by ten minutes gives exactly what a wait of ten minutes gives.
 */
export class Clock {
  /** Time shown when the clock was last set, and the machine's time at that moment. */
  private shownMs: number;
  private setAtMs = Date.now();

  constructor(
    startTs?: number,
    private frozen = false,
  ) {
    this.shownMs = startTs === undefined ? this.setAtMs : startTs * 1000;
  }

  get nowMs(): number {
    return this.frozen ? this.shownMs : this.shownMs + Date.now() - this.setAtMs;
  }

  /** Whole Unix seconds. */
  get now(): number {
    return Math.floor(this.nowMs / 1000);
  }

  set({ now, frozen = this.frozen }: { now?: number; frozen?: boolean }): void {
    this.shownMs = now === undefined ? this.nowMs : now * 1000;
    this.setAtMs = Date.now();
    this.frozen = frozen;
  }

  advance(seconds: number): void {
    this.shownMs += seconds * 1000;
  }

  toJSON() {
    return { now: this.now, frozen: this.frozen };
  }
}
