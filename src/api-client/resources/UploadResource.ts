/*
 * Posts files as forms to paths under `upload/`, with the file itself in the part named `upload`,
 * and returns the body of the answer. Extra values travel as further form parts, except in `file`,
 * where they go as request params.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { formWithFile } from '@/api-client/agent/formWithFile';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import type { UploadFile } from '@/device/UploadFile';

/** Sends files as forms. */
export class UploadResource {
  constructor(readonly agent: HttpAgent) {}

  /**
   * The default counts only when `options` is left out altogether: passing `{}` sends `{}`,
   * without `resizePhoto`.
   */
  photo = async (
    photo: UploadFile,
    options: { resizePhoto?: boolean } = { resizePhoto: true },
  ): Promise<{ url: string }> => {
    const form = formWithFile('upload', photo);
    // A form part carries text, so the options go as one JSON string.
    form.append('options', JSON.stringify(options));
    return bodyOf(this.agent.post('upload/photo', form));
  };

  file = async (file: UploadFile, params?: object): Promise<UploadedFile> =>
    bodyOf(this.agent.post('upload/file', formWithFile('upload', file), { params }));

  publicFile = async (
    file: UploadFile,
    { organizationId }: { organizationId: string },
  ): Promise<unknown> => {
    const form = formWithFile('upload', file);
    form.append('organizationId', organizationId);
    return bodyOf(this.agent.post('upload/publicFile', form));
  };
}
