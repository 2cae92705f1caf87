/*
 * Reads, lists and patches reports, and fetches the preview of one report from a path below its
 * id. Preview content is untyped, so callers must check its shape.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class ReportResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  patch = this.buildPatch();

  constructor(agent: HttpAgent) {
    super(Resources.Reports, agent);
  }

  getPreview = async (reportId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(reportId, 'preview')));
}
