/** Tells each of several overlapping calls whether its answer is still wanted. */
export class LatestCall {
  private newest = 0;

  /** The newest answer wins: calls that began before are wanted no more. */
  begin(): () => boolean {
    this.cancel();
    return this.join();
  }

  /** For a call that takes no other's place. Only `begin` and `cancel` end it. */
  join(): () => boolean {
    const call = this.newest;
    return () => call === this.newest;
  }

  /** Whatever is on its way is wanted no more. */
  cancel(): void {
    this.newest += 1;
  }
}
