/** An answer that is no JSON value: a page, a picture, a redirect. */
export class Reply {
  constructor(
    readonly status: number,
    readonly headers: Record<string, string>,
    readonly content: string | Uint8Array = '',
  ) {}

  static html = (content: string) =>
    new Reply(200, { 'Content-Type': 'text/html; charset=utf-8' }, content);
  static svg = (content: string) => new Reply(200, { 'Content-Type': 'image/svg+xml' }, content);
  static redirect = (location: string) => new Reply(302, { Location: location });
}
