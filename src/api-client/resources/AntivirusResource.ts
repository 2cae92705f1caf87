/*
 * Sends a file's content to the antivirus endpoint as a multipart form, and reads the version that
 * the endpoint reports.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';

export class AntivirusResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.Antivirus, agent);
  }

  postFileScan = async (
    content: BlobPart,
    { fileName, contentType }: { fileName: string; contentType?: string },
  ): Promise<unknown> => {
    const form = new FormData();
    form.append('upload', new Blob([content], { type: contentType }), fileName);
    // Lifts the HTTP client's own size caps for the request and the answer, so a large file isn't
    // refused before it leaves; the server may still set a limit.
    const noLimit = { maxBodyLength: Infinity, maxContentLength: Infinity };
    return bodyOf(this.agent.post(`${this.resource}/scan`, form, noLimit));
  };

  getVersion = async (): Promise<unknown> => bodyOf(this.agent.get(`${this.resource}/version`));
}
