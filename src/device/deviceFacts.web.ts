import type { DeviceFacts } from './deviceFacts.types';

/** What an Android phone would say. */
export const deviceFacts: DeviceFacts = {
  name: 'Browser',
  osVersion: 34,
  brand: 'Browser',
  modelId: null,
  modelName: 'Browser',
  isPhysicalDevice: true,
  isInDevelopmentClient: false,
  getWebViewUserAgent: async () => navigator.userAgent,
};
