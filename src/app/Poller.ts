import { handleSilently } from '@/app/errors/handleSilently';

/** Calls again and again, each time a while after the last call has ended. */
export class Poller {
  /** Stays set while a call runs. */
  private timer: ReturnType<typeof setTimeout> | null = null;
  private interval: number | null = null;
  private runningTime = 0;
  /** Counts the stops: a call that ends after one isn't followed by another. */
  private chain = 0;

  /** The callback hears for how many milliseconds it has been called without a failure. */
  constructor(private readonly callback: (runningTime: number) => unknown) {}

  start(interval: number, immediately = false): void {
    this.stop();
    const { chain } = this;
    this.interval = interval;
    this.timer = setTimeout(() => void this.poll(chain, interval), immediately ? 0 : interval);
  }

  stop(): void {
    if (this.timer !== null) clearTimeout(this.timer);
    this.timer = null;
    this.chain += 1;
  }

  reset(): void {
    this.stop();
    this.runningTime = 0;
  }

  /** Calls at once, and goes on from there. */
  async resume(): Promise<void> {
    const { chain } = this;
    await this.callback(this.runningTime);
    if (this.interval !== null && this.chain === chain) this.start(this.interval);
  }

  isRunning(): boolean {
    return this.timer !== null;
  }

  private async poll(chain: number, interval: number): Promise<void> {
    try {
      await this.callback(this.runningTime);
      // After a reset a new count has begun.
      if (this.chain === chain) this.runningTime += interval;
    } catch (error) {
      handleSilently(error);
    }
    if (this.chain === chain) this.start(interval);
  }
}
