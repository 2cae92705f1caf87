import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';

interface Sent {
  method: string;
  /** Path and query as they stood on the wire. */
  url: string;
  headers: IncomingHttpHeaders;
  body: string;
}

interface Answer {
  status?: number;
  type?: string;
  body?: string;
}

export interface RecordingServer {
  host: string;
  sent: Sent[];
  close(): void;
}

/** Keeps each call as it came over the wire, and answers as told. */
export const startRecordingServer = async (
  answer: (sent: Sent) => Answer | undefined,
): Promise<RecordingServer> => {
  const sent: Sent[] = [];
  const server = createServer((request, response) => {
    const parts: Buffer[] = [];
    request.on('data', (part: Buffer) => parts.push(part));
    request.on('end', () => {
      const { method = '', url = '', headers } = request;
      const call = { method, url, headers, body: Buffer.concat(parts).toString('latin1') };
      sent.push(call);
      // Without an answer the call stays open.
      const reply = answer(call);
      if (!reply) return;
      response.writeHead(reply.status ?? 200, { 'Content-Type': reply.type ?? 'application/json' });
      response.end(reply.body);
    });
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    host: `http://127.0.0.1:${port}`,
    sent,
    close: () => {
      server.close();
      server.closeAllConnections();
    },
  };
};
