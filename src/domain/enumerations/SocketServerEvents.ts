/**
 * Socket.IO events on the server; `disconnecting` comes before `disconnect`, while the socket is
 * still in its rooms.
 */
export const SocketServerEvents = {
  Connection: 'connection',
  Disconnecting: 'disconnecting',
  Disconnect: 'disconnect',
} as const;
export type SocketServerEvents = (typeof SocketServerEvents)[keyof typeof SocketServerEvents];
