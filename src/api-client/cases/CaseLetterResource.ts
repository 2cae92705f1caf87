/*
 * Sends the get, list, post and patch calls for case letters and adds a download that posts its
 * body and completes with binary data. The field initialisers run after super returns, so the
 * inherited builders can use the path and agent given there.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from './Resources';

export class CaseLetterResource extends GenericResource {
  get = this.buildGet();
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();

  constructor(agent: HttpAgent) {
    super(Resources.CaseLetters, agent);
  }

  /** The letters as one file: a Blob, on a server a Buffer. */
  download = async (body: object): Promise<Blob | Uint8Array> =>
    bodyOf(this.agent.post(`${this.resource}/download`, body, { responseType: 'blob' }));
}
