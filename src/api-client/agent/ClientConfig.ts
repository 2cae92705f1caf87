export interface ClientConfig {
  /** Scheme and authority without a trailing slash. */
  host?: string;
  token?: string;
  /** Language tag. */
  locale?: string;
  /** Sent with every call. */
  headers?: Record<string, string>;
  /** Connection pools, on a server alone. */
  socketKeepAlive?: boolean;
  /** Ends every call that takes longer; 300 when absent. */
  timeoutSeconds?: number;
}
