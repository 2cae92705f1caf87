/*
 * Reads and writes geographies and their routing data, and uploads change set files. Routing data
 * is read and posted at the same path below a geography, and the read also names a version.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import { formWithFile } from '@/api-client/agent/formWithFile';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { isHttpClientError } from '@/api-client/agent/httpErrors';
import type { UploadFile } from '@/device/UploadFile';
import { Resources } from '@/domain/enumerations/Resources';

/** Maps that routes are planned on. */
export class GeographyResource extends GenericResource {
  get = this.buildGet();
  post = this.buildPost();
  patch = this.buildPatch();

  constructor(agent: HttpAgent) {
    super(Resources.Geographies, agent);
  }

  /**
   * Written by hand instead of with buildList; it takes no parameters, so callers can't filter
   * here.
   */
  list = async (): Promise<unknown> => bodyOf(this.agent.get(this.resource));

  /** Null when the geography has no routing data of this version. */
  getRoutingData = async (geographyId: string, version: string): Promise<unknown> => {
    try {
      const path = this.pathOf(geographyId, 'routingData');
      // The await keeps a rejection inside this try; returning the bare promise would let a 404
      // bypass the catch.
      return await bodyOf(this.agent.get(path, { params: { version } }));
    } catch (error) {
      // Only a 404 answer becomes null. Other statuses, and failures with no response at all, such
      // as a lost connection, are thrown on.
      if (isHttpClientError(error) && error.response?.status === 404) return null;
      throw error;
    }
  };

  postRoutingData = async (geographyId: string, body: object): Promise<void> =>
    nothingOf(this.agent.post(this.pathOf(geographyId, 'routingData'), body));

  uploadChangeSet = async (file: UploadFile): Promise<unknown> =>
    bodyOf(this.agent.post(`${this.resource}/changeSetFile`, formWithFile('upload', file)));
}
