/** What the nested stacks with the navigator's own header share. */
export class NavigatorSettings {
  /** Left to the navigator on the phone. */
  static readonly headerStatusBarHeight: number | undefined = undefined;
  static readonly headerTitleAlign = 'center';
}
