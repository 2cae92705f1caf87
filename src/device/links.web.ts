import type { Links } from './links.types';

/**
 * The page's own address is the link that opened the app, when it carries one, as in `/?link=…`.
 * A later link is put behind the address's `#`, which leaves the page open.
 */
export const links: Links = {
  getInitial: async () => {
    const { href, search } = window.location;
    return new URLSearchParams(search).has('link') ? href : null;
  },
  subscribe: (listener) => {
    const handleHash = () => {
      const url = window.location.hash.slice(1);
      if (!url) return;
      // Taken: the same link may come again.
      window.history.replaceState(null, '', window.location.pathname + window.location.search);
      listener({ url });
    };
    window.addEventListener('hashchange', handleHash);
    return () => window.removeEventListener('hashchange', handleHash);
  },
  open: async (url) => window.open(url, '_blank', 'noopener'),
  canOpen: async () => true,
};
