/*
 * Manages report templates with the five standard calls and can ask for a generated one.
 * Generating is a GET that carries the question in the query, and nothing here saves the answer:
 * post does that separately.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class ReportTemplatesResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  patch = this.buildPatch();
  post = this.buildPost();
  delete = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.ReportTemplates, agent);
  }

  /** Suggests a template for a question in the asker's own words. */
  generate = async (question: string): Promise<unknown> =>
    bodyOf(this.agent.get(`${this.resource}/generate`, { params: { question } }));
}
