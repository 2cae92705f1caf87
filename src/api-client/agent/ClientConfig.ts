export interface ClientConfig {
  /** Scheme and authority without a trailing slash. */
  host?: string;
  token?: string;
  /** Language tag. */
  locale?: string;
  /** For every call. */
  headers?: Record<string, string>;
  /** Connection pools, on a server alone. */
  socketKeepAlive?: boolean;
  /** For every call; 300 when absent. */
  timeoutSeconds?: number;
}
