export interface DeviceFacts {
  name: string | null;
  /** On Android the API level. */
  osVersion: string | number;
  brand: string | null;
  modelId: string | null;
  modelName: string | null;
  /** False in an emulator, which no notification reaches. */
  isPhysicalDevice: boolean;
  /** The code runs in the runtime's own development app, not in a build of this one. */
  isInDevelopmentClient: boolean;
  getWebViewUserAgent(): Promise<string | null>;
}
