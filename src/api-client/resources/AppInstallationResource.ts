/*
 * Reads, lists and deletes app installations through the inherited builders; it adds no call that
 * creates or changes one.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class AppInstallationResource extends GenericResource {
  /**
   * Field initialisers run once super has returned, though they stand above the constructor, so
   * the builders work on a base that is already set up.
   */
  get = this.buildGet();
  list = this.buildList();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.AppInstallation, agent);
  }
}
