export class NumberFormatter {
  /** 0.125 is 13 with no decimals and 12.5 with one. */
  static decimalToRoundedPercentage(fraction: number, decimals: number): number {
    return Number((fraction * 100).toFixed(decimals));
  }
}
