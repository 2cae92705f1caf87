/*
 * Reads and edits mobile apps, and links them to organizations. Standard calls work on the
 * resource path, while the release info calls go to a separate whitelabel path. Link calls share
 * one path builder, so that adding and removing stay under the same app.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { ListPage } from '@/api-client/agent/ListPage';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { Resources } from '@/domain/enumerations/Resources';

const WITH_RELEASE_INFO = 'whitelabel/mobileApps';

export class MobileAppResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.MobileApps, agent);
  }

  search = async (search: string): Promise<ListPage<unknown>> =>
    bodyOf(this.agent.get(this.resource, { params: { search } }));

  getWithReleaseInfo = async (mobileAppId: string): Promise<unknown> =>
    bodyOf(this.agent.get(`${WITH_RELEASE_INFO}/${pathSegment(mobileAppId)}`));

  /**
   * Hands the other path to the base class's listAt, since the built list call is tied to this
   * resource. Fetching every page must be asked for: fetchAll is false by default.
   */
  listWithReleaseInfo = async (params: object, fetchAll = false): Promise<ListPage<unknown>> =>
    this.listAt(WITH_RELEASE_INFO, params, fetchAll);

  postOrganizationLink = async (mobileAppId: string, organizationId: string): Promise<void> =>
    nothingOf(this.agent.post(this.buildOrganizationPath(mobileAppId), { organizationId }));

  /**
   * Adding a link puts the organization id in the body, but removing one puts it at the end of the
   * path.
   */
  deleteOrganizationLink = async (mobileAppId: string, organizationId: string): Promise<void> =>
    nothingOf(
      this.agent.delete(
        `${this.buildOrganizationPath(mobileAppId)}/${pathSegment(organizationId)}`,
      ),
    );

  buildOrganizationPath = (mobileAppId: string): string =>
    this.pathOf(mobileAppId, Resources.Organizations);
}
