/**
 * Names of the events a Socket.IO client raises itself. They must match the library's spelling
 * exactly, hence the snake case, or a listener would never fire.
 */
export const SocketClientEvents = {
  Connect: 'connect',
  ConnectError: 'connect_error',
  ConnectTimeout: 'connect_timeout',
  Error: 'error',
  Disconnect: 'disconnect',
  Reconnect: 'reconnect',
  ReconnectAttempt: 'reconnect_attempt',
  Reconnecting: 'reconnecting',
  ReconnectError: 'reconnect_error',
  ReconnectFailed: 'reconnect_failed',
  Ping: 'ping',
  Pong: 'pong',
} as const;
export type SocketClientEvents = (typeof SocketClientEvents)[keyof typeof SocketClientEvents];
