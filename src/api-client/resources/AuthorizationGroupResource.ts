/*
 * Manages authorization groups through the inherited builders, and adds calls for default groups,
 * permission sets and the adding of drivers and riders. Some of the added calls hand back the
 * whole HTTP response while updatePermissionSets resolves with nothing, so their results can't be
 * handled alike.
 */
import type { AxiosResponse } from 'axios';
import { nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { Resources } from '@/domain/enumerations/Resources';

/** Groups of users who may do the same. */
export class AuthorizationGroupResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();

  constructor(agent: HttpAgent) {
    super(Resources.AuthorizationGroup, agent);
  }

  createDefaultGroups = async (): Promise<AxiosResponse<unknown>> =>
    this.agent.post(`${this.resource}/createDefaultGroups`);

  /**
   * Posts under the driver authorization resource, not under this class's own, and names the user
   * in the path without a body.
   */
  addDriverToOrganization = async (user: { userId: string }): Promise<AxiosResponse<unknown>> =>
    this.agent.post(`${Resources.DriverAuthorization}/${pathSegment(user.userId)}`);

  addRiderToOrganization = async (user: { userId: string }): Promise<AxiosResponse<unknown>> =>
    this.agent.post(`${Resources.RiderAuthorization}/${pathSegment(user.userId)}`);

  updatePermissionSets = async (groupId: string, permissionSetIds: string[]): Promise<void> =>
    nothingOf(this.agent.put(this.pathOf(groupId, 'permissionSets'), { permissionSetIds }));
}
