import './wholeZoneData';

export * from './DateUtils';
export * from './delay';
export * from './formats';
export * from './Time';
export * from './TimeExportHelper';
export * from './TimestampUtils';
export * from './TimezoneHelper';
export * from './TimezoneLookup';
export * from './units';
