/*
 * Reads terms, organizations and mobile apps below the public path. It does not extend
 * GenericResource, so each method spells out its own path.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import type { Terms } from '@/domain/records/GlobalApp';

/** What anybody may read. */
export class PublicResource {
  constructor(readonly agent: HttpAgent) {}

  /**
   * The terms are looked up by organization or by mobile app, and the type demands at least one of
   * the two ids.
   */
  getTerms = async (params: { organizationId: string } | { mobileAppId: string }): Promise<Terms> =>
    bodyOf(this.agent.get('public/terms', { params }));

  getOrganization = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get('public/organization', { params }));

  getOrganizationByRouteParam = async (routeParam: string): Promise<unknown> =>
    bodyOf(this.agent.get(`public/organizations/${pathSegment(routeParam)}`));

  /**
   * The extra key segment keeps this lookup apart from getOrganizationByRouteParam, which puts its
   * value directly after organizations.
   */
  getOrganizationByKey = async (key: string): Promise<unknown> =>
    bodyOf(this.agent.get(`public/organizations/key/${pathSegment(key)}`));

  getMobileApp = async (mobileAppId: string): Promise<unknown> =>
    bodyOf(this.agent.get(`public/mobileApps/${pathSegment(mobileAppId)}`));
}
