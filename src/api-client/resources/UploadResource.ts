import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import type { UploadFile } from '@/device/UploadFile';

/**
 * Sends files as forms. No operation names a content type: whoever writes the form to the wire adds it with
 * the boundary that divides the parts.
 */
export class UploadResource {
  constructor(readonly agent: HttpAgent) {}

  photo = async (
    photo: UploadFile,
    options: { resizePhoto?: boolean } = { resizePhoto: true },
  ): Promise<{ url: string }> => {
    const form = formWith(photo);
    form.append('options', JSON.stringify(options));
    return bodyOf(this.agent.post('upload/photo', form));
  };

  file = async (file: UploadFile, params?: object): Promise<UploadedFile> =>
    bodyOf(this.agent.post('upload/file', formWith(file), { params }));

  publicFile = async (
    file: UploadFile,
    { organizationId }: { organizationId: string },
  ): Promise<unknown> => {
    const form = formWith(file);
    form.append('organizationId', organizationId);
    return bodyOf(this.agent.post('upload/publicFile', form));
  };
}

const formWith = (file: UploadFile): FormData => {
  const form = new FormData();
  // On the phone the form takes the reference as it is, which the browser's types don't know.
  form.append('upload', file as Blob);
  return form;
};
