/*
 * Opens one HTTP listener on both loopback addresses under a single port number, and hands back
 * that port with a way to close. The IPv4 server goes first and settles the port; the IPv6 one has
 * to follow it.
 */
import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

type Listening = { port: number; close(): Promise<void> };

/** Answers under 127.0.0.1 and ::1, so that `localhost` leads here whichever of them it means. */
export async function listen(listener: RequestListener, wanted = 0): Promise<Listening> {
  const first = createServer(listener);
  await open(first, wanted, '127.0.0.1').catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    throw new Error(
      `Port ${wanted} is taken, perhaps because this runs already. For free ports add to the command: -- --app-port 0 --global-port 0 --regional-port 0`,
    );
  });
  // With 0 wanted, the system picks the port, so it can be read just after the first server is
  // open.
  const { port } = first.address() as AddressInfo;

  const second = createServer(listener);
  const servers = [first, second];
  try {
    await open(second, port, '::1');
  } catch (error) {
    servers.pop();
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    if (isTaken && wanted === 0) {
      await shut(first);
      return listen(listener, wanted);
    }
  }
  return { port, close: async () => void (await Promise.all(servers.map(shut))) };
}

const open = (server: Server, port: number, address: string) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, address, resolve);
  });

const shut = (server: Server) =>
  new Promise<void>((resolve) => {
    server.close(() => resolve());
    // Without this, `close` would wait for connections that are still open.
    server.closeAllConnections();
  });
