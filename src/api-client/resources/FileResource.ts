/*
 * Requests a temporary address for a file, or a scan of it, by the file's id.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';

export class FileResource {
  constructor(readonly agent: HttpAgent) {}

  /** An address that shows the file for a few minutes. */
  tempUrl = async (fileId: string): Promise<{ tempUrl: string }> =>
    bodyOf(this.agent.post(`files/${pathSegment(fileId)}/tempUrl`));

  /**
   * Names the file by id, while AntivirusResource uploads the content itself.
   */
  scan = async (fileId: string, body: object): Promise<unknown> =>
    bodyOf(this.agent.post(`files/${pathSegment(fileId)}/scan`, body));
}
