import { AxiosError, type AxiosResponseTransformer } from 'axios';

/** An answer without a body, or with a bare text such as "OK", passes as it is. */
export const parseAnswer: AxiosResponseTransformer = (data: unknown, headers, status = 0) => {
  if (typeof data !== 'string' || !data) return data;
  try {
    return JSON.parse(data);
  } catch {
    const isSuccess = status >= 200 && status < 300;
    const contentType = String(headers.get('Content-Type'));
    // The sign-in page of a café's network, or half an answer: the platform's word never arrived.
    if (isSuccess && /json|html/i.test(contentType) && !isWord(data))
      throw new AxiosError('Network Error', AxiosError.ERR_BAD_RESPONSE, undefined, {});
    return data;
  }
};

/** Who asks for a file gets a refusal in bytes, too. */
export const readRefusal = async (body: unknown): Promise<unknown> => {
  if (!ArrayBuffer.isView(body) && !(body instanceof Blob)) return body;
  const text = await new Response(body as BodyInit).text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** Many servers send a bare "OK" as a page. */
const isWord = (text: string): boolean => /^\w+\s*$/.test(text);

/** Gives the error the server's own name, message and metadata, as far as its body holds any. */
export const tellServerError = (
  error: { name?: unknown; message?: unknown; metadata?: unknown },
  body: { name?: unknown; message?: unknown; metadata?: unknown } | null | undefined,
): Promise<never> => {
  // Riders are to read it, and on Android an alert with anything but a text ends the app.
  if (body && typeof body.message !== 'string') delete body.message;
  error.message = body?.message ?? error.message;
  error.name = body?.name ?? error.name;
  error.metadata = body?.metadata ?? error.metadata;
  return Promise.reject(error);
};
