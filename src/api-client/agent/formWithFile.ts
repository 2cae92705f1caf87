import type { UploadFile } from '@/device/UploadFile';

/**
 * A form that carries a file. Send it without naming a content type: whoever writes the form to the wire adds
 * it, with the boundary that divides the parts.
 */
export const formWithFile = (part: string, file: UploadFile): FormData => {
  const form = new FormData();
  // On the phone the form takes the reference as it is, which the browser's types don't know.
  form.append(part, file as Blob);
  return form;
};
