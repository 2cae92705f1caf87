import { LatestCall } from '@/app/LatestCall';
import { links } from '@/device/links';

export interface ParsedLink {
  /** Without query and fragment; compare it with a `DeepLinkAction`. */
  url: string;
  query: Record<string, string>;
}

/** Hands links from outside to a screen for as long as it is shown. */
export class DeepLinkHelper {
  /** The last link that opened the app and found a taker in this run, whichever screen that was. */
  static initialDeepLink: string | null = null;

  private urlSubscription: (() => void) | null = null;
  private readonly starts = new LatestCall();

  constructor(private readonly action: (event: { url: string }) => Promise<void>) {}

  /** The action asked for by a link, which carries it in its parameter `link`. */
  static parseDeepLink(url: string): ParsedLink | undefined {
    const { link } = parseLink(url).query;
    return link ? parseLink(link) : undefined;
  }

  async startListening(): Promise<void> {
    const isWanted = this.starts.begin();
    const url = await links.getInitial();
    if (!isWanted()) return;

    if (url && url !== DeepLinkHelper.initialDeepLink) {
      DeepLinkHelper.initialDeepLink = url;
      await this.action({ url });
      if (!isWanted()) return;
    }
    this.urlSubscription = links.subscribe(this.action);
  }

  stopListening(): void {
    // A start that still waits for the system must not listen after this.
    this.starts.cancel();
    this.urlSubscription?.();
    this.urlSubscription = null;
  }
}

function parseLink(link: string): ParsedLink {
  const [address = ''] = link.split('#');
  const [url = '', ...query] = address.split('?');
  const pairs = query
    .join('?')
    .split('&')
    .filter(Boolean)
    .map((pair): [string, string] => {
      const [key = '', ...value] = pair.split('=');
      return [decode(key), decode(value.join('='))];
    });
  return { url, query: Object.fromEntries(pairs) };
}

function decode(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    // Anyone can make a link: a stray "%" stays as it is.
    return spaced;
  }
}
