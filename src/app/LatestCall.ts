/** The newest answer wins: tells each of several overlapping calls whether it is still the last one. */
export class LatestCall {
  private newest = 0;

  begin(): () => boolean {
    const call = ++this.newest;
    return () => call === this.newest;
  }
}
