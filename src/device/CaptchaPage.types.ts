export interface CaptchaPageProps {
  html: string;
  /** The https origin under which the page runs. */
  baseUrl: string;
  /** The other origins to which the page may lead. */
  allowedOrigins: string[];
  /** Called with each text that the page posts. */
  onMessage: (data: string) => void;
}
