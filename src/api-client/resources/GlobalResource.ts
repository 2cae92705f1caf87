/*
 * Asks the global host about mobile apps, organisations and regions, and passes on open fleet
 * webhooks. Ids and keys go through pathSegment before they become part of a path, while the
 * search for organisations sends query parameters.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import type { GlobalApp } from '@/domain/records/GlobalApp';

/** What the global host knows about the app and the organisations. */
export class GlobalResource {
  constructor(readonly agent: HttpAgent) {}

  getServer = async (mobileAppId: string): Promise<unknown> =>
    bodyOf(this.agent.get(`global/mobileApps/${pathSegment(mobileAppId)}/server`));

  getGlobalApp = async (mobileAppId: string): Promise<GlobalApp> =>
    bodyOf(this.agent.get(`global/mobileApps/${pathSegment(mobileAppId)}`));

  getOrganizations = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get('global/organizations', { params }));

  getOrganization = async (organizationId: string): Promise<unknown> =>
    bodyOf(this.agent.get(`global/organizations/${pathSegment(organizationId)}`));

  /**
   * The extra key part in the path keeps this lookup apart from getOrganization, which puts an id
   * in that place.
   */
  getOrganizationByKey = async (key: string): Promise<unknown> =>
    bodyOf(this.agent.get(`global/organizations/key/${pathSegment(key)}`));

  getGlobalApiInformation = async (): Promise<unknown> => bodyOf(this.agent.get('global/regions'));

  /**
   * The one call here that sends a body; it resolves with nothing.
   */
  proxyOpenFleetWebhook = async (body: object): Promise<void> =>
    nothingOf(this.agent.post('global/openFleetWebhook', body));
}
