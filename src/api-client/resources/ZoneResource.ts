/*
 * Gives zones the five generic operations, typed by `Zone`, and adds one read of a centroid.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Zone } from '@/domain/records/Zone';

export class ZoneResource extends GenericResource {
  get = this.buildGet<Zone>();
  list = this.buildList<Zone>();
  post = this.buildPost<Zone>();
  patch = this.buildPatch<Zone>();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.Zones, agent);
  }

  /**
   * Sits under the organizations' path, not the zones' own, and takes no organization id, so the
   * address is the same on each call.
   */
  getOrganizationZonesCentroid = async (): Promise<unknown> =>
    bodyOf(this.agent.get(`${Resources.Organizations}/zones/centroid`));
}
