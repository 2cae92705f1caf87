import Constants, { ExecutionEnvironment } from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceFacts } from './deviceFacts.types';

export const deviceFacts: DeviceFacts = {
  name: Device.deviceName,
  osVersion: Platform.Version,
  brand: Device.brand,
  modelId: Device.modelId,
  modelName: Device.modelName,
  isPhysicalDevice: Device.isDevice,
  isInDevelopmentClient: Constants.executionEnvironment === ExecutionEnvironment.StoreClient,
  getWebViewUserAgent: () => Constants.getWebViewUserAgentAsync(),
};
