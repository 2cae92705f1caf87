export class CrossServiceContextBuilder {
  /** Headers that carry a running context on to the next service. The app is where every road begins. */
  static buildOutboundHttpHeaders(): Record<string, string> {
    return {};
  }
}
