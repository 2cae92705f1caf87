/*
 * Reads and edits organizations together with what hangs below them: configuration, notification
 * providers, riders and super admins. Each nested call asks one of the path helpers, or pathOf
 * directly, for its address and then unwraps the answer with bodyOf or drops it with nothingOf.
 * The helpers are fields declared after their callers, which works because they are looked up when
 * a call is made, not while the object is being built.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { ListPage } from '@/api-client/agent/ListPage';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { Resources } from '@/domain/enumerations/Resources';
import type { Organization } from '@/domain/records/Organization';

export class OrganizationResource extends GenericResource {
  get = this.buildGet<Organization>();
  list = this.buildList<Organization>();
  patch = this.buildPatch<Organization>();
  post = this.buildPost<Organization>();

  constructor(agent: HttpAgent) {
    super(Resources.Organizations, agent);
  }

  getConfiguration = async (organizationId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.getConfigurationPath(organizationId)));

  /**
   * Resolves to nothing, so a caller that needs the resulting configuration has to read it again
   * with getConfiguration.
   */
  patchConfiguration = async (organizationId: string, body: object): Promise<void> =>
    nothingOf(this.agent.patch(this.getConfigurationPath(organizationId), body));

  getNotificationProviders = async (organizationId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.getNotificationProvidersPath(organizationId)));

  patchTwilioConfiguration = async (organizationId: string, body: object): Promise<unknown> =>
    bodyOf(this.agent.patch(this.getNotificationProvidersTwilioPath(organizationId), body));

  /**
   * Takes no rider ids or filter: the request names the organization's whole riders collection.
   */
  deleteRiders = async (organizationId: string): Promise<void> =>
    nothingOf(this.agent.delete(this.getDeleteRidersPath(organizationId)));

  /**
   * Posts an empty object, as the organization id in the path is all the input there is.
   */
  joinOrganization = async (organizationId: string): Promise<void> =>
    nothingOf(this.agent.post(this.pathOf(organizationId, 'join'), {}));

  getSuperAdmin = async (organizationId: string, superAdminId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.buildSuperAdminPath(organizationId, superAdminId)));

  /**
   * Goes through the page fetcher and yields a plain array, unlike list calls that answer with a
   * ListPage.
   */
  listAllSuperAdmins = async (organizationId: string): Promise<unknown[]> =>
    this.allPageFetcher.fetch(this.buildSuperAdminsPath(organizationId));

  postSuperAdmin = async (organizationId: string, body: object): Promise<unknown> =>
    bodyOf(this.agent.post(this.buildSuperAdminsPath(organizationId), body));

  delSuperAdmin = async (organizationId: string, superAdminId: string): Promise<void> =>
    nothingOf(this.agent.delete(this.buildSuperAdminPath(organizationId, superAdminId)));

  /**
   * Uses the same path as list and differs by its search query parameter. It makes one request, so
   * it yields a single page.
   */
  search = async (search: string): Promise<ListPage<Organization>> =>
    bodyOf(this.agent.get(this.resource, { params: { search } }));

  getConfigurationPath = (organizationId: string): string =>
    this.pathOf(organizationId, 'configuration');

  getNotificationProvidersPath = (organizationId: string): string =>
    this.pathOf(organizationId, 'notificationProviders');

  /**
   * Builds on the providers path, so a change to that path moves the Twilio one with it.
   */
  getNotificationProvidersTwilioPath = (organizationId: string): string =>
    `${this.getNotificationProvidersPath(organizationId)}/twilio`;

  getDeleteRidersPath = (organizationId: string): string => this.pathOf(organizationId, 'riders');

  buildSuperAdminsPath = (organizationId: string): string =>
    this.pathOf(organizationId, 'superAdmins');

  /**
   * The second id is joined by hand, so it passes through pathSegment first. Reading and deleting
   * one super admin share this path.
   */
  buildSuperAdminPath = (organizationId: string, superAdminId: string): string =>
    `${this.buildSuperAdminsPath(organizationId)}/${pathSegment(superAdminId)}`;
}
