import type { ReactElement } from 'react';

export interface WebPageProps {
  uri: string;
  /** Stands in the page's place until it is shown. */
  loading: ReactElement;
}
