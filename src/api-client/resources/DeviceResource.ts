import { nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Device } from '@/domain/records/Device';

/** Installations that are registered for push notifications. */
export class DeviceResource extends GenericResource {
  list = this.buildList<Device>();
  post = this.buildPost<Device>();
  patch = this.buildPatch<Device>();

  constructor(agent: HttpAgent) {
    super(Resources.Devices, agent);
  }

  /** Takes a query in place of an id. */
  del = async (params: object): Promise<void> =>
    nothingOf(this.agent.delete(this.resource, { params }));
}
