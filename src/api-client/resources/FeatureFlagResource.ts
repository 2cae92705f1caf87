/*
 * Lists feature flags, imports them, and enables or disables one for organisations. The two import
 * calls share a path, where a post sends the import and a get reads its details, and both hand
 * back the whole HTTP response.
 */
import type { AxiosResponse } from 'axios';
import { nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class FeatureFlagResource extends GenericResource {
  list = this.buildList();

  constructor(agent: HttpAgent) {
    super(Resources.FeatureFlags, agent);
  }

  importFeatureFlags = async (body: object): Promise<AxiosResponse<unknown>> =>
    this.agent.post(`${this.resource}/import`, body);

  getImportDetails = async (): Promise<AxiosResponse<unknown>> =>
    this.agent.get(`${this.resource}/import`);

  /**
   * The flag takes the place of an id in the path; this call and its counterpart differ only in
   * the last path part.
   */
  enableFeatureFlagOrganization = async (featureFlag: string, body: object): Promise<void> =>
    nothingOf(this.agent.patch(this.pathOf(featureFlag, 'action/enable'), body));

  disableFeatureFlagOrganization = async (featureFlag: string, body: object): Promise<void> =>
    nothingOf(this.agent.patch(this.pathOf(featureFlag, 'action/disable'), body));
}
