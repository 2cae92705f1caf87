export interface StripePageProps {
  /** A page that runs the script of `getStripeScript`. */
  html: string;
  /** Told of each address to which the page leads, before it shows. */
  onAddress: (address: string) => void;
}
