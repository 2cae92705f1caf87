/** The app's calls carry tokens: their host is an https origin, or one on this device. */
export const isHostOrigin = (host: string): boolean =>
  /^(https:\/\/[a-z\d]([a-z\d.-]*[a-z\d])?|http:\/\/localhost)(:\d+)?$/.test(host);
