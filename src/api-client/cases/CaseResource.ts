/*
 * Creates, reads, changes, searches and imports cases. The usual calls and the search use the
 * cases path, while an import goes below the path of one case type and completes with nothing, so
 * a caller has to search or list to see the new cases.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { formWithFile } from '@/api-client/agent/formWithFile';
import { pathSegment } from '@/api-client/agent/pathSegment';
import type { UploadFile } from '@/device/UploadFile';
import type { Case } from '@/domain/records/Case';
import { Resources } from './Resources';

export class CaseResource extends GenericResource {
  get = this.buildGet<Case>();
  list = this.buildList<Case>();
  post = this.buildPost<Case>();
  patch = this.buildPatch<Case>();

  constructor(agent: HttpAgent) {
    super(Resources.Cases, agent);
  }

  /** Creates cases of one type from a file. */
  import = async (caseTypeId: string, file: UploadFile): Promise<void> =>
    nothingOf(
      this.agent.post(
        `${Resources.CaseTypes}/${pathSegment(caseTypeId)}/import`,
        formWithFile('file', file),
      ),
    );

  /**
   * The parameters travel in the query, not in a body. The declared answer holds the records
   * alone, so typed callers get no total from it.
   */
  search = async (params: object): Promise<{ data: Case[] }> =>
    bodyOf(this.agent.get(`${this.resource}/search`, { params }));
}
