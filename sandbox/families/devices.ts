import { AppType } from '@/domain/enumerations/AppType';
import { DeviceOS } from '@/domain/enumerations/DeviceOS';
import { DeviceStatus } from '@/domain/enumerations/DeviceStatus';
import type { Device } from '@/domain/records/Device';
import { object, oneOf, optional, text, type Check } from '../frame/checks';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';

/** Installations registered for push notifications. */
const devices = defineRecords<Device>({ name: 'devices', word: 'device', belongsTo: 'rider' });

const alwaysNull: Check<null> = () => null;

const device = object({
  clientId: text,
  expoToken: text,
  firebaseIid: alwaysNull,
  firebaseToken: alwaysNull,
  deviceOS: oneOf(DeviceOS),
  deviceVersion: text,
  appType: oneOf(AppType),
  appName: text,
  appVersion: text,
  mobileAppId: text,
});

const deviceChange = object({
  status: oneOf(DeviceStatus),
  expoToken: optional(text),
  deviceVersion: optional(text),
  appVersion: optional(text),
});

export const devicesFamily: Family = {
  records: [devices],
  routes: [
    route('GET devices', (call) => {
      const clientId = call.query.text('clientId');
      const status = call.query.text('status');
      const all = call.records(devices).all();
      return call.page(
        all
          .filter((each) => !clientId || each.clientId === clientId)
          .filter((each) => !status || each.status === status),
      );
    }),
    route('POST devices', (call) =>
      call.records(devices).add({ ...call.body(device), status: DeviceStatus.Active }),
    ),
    route('PATCH devices/{id}', (call) =>
      call.records(devices).change(call.params.id, call.body(deviceChange)),
    ),
  ],
};
