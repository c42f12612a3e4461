/*
 * Carries the sync lines to clients over WebSockets. An upgraded socket gets an RSocket server of
 * its own, whose only connection is that socket; the first frame brings the token, and each stream
 * asked for afterwards runs `syncLines` for the student found. Lines leave as BSON, no faster than
 * the client grants credit. A cancelled stream has to be woken from whatever it waits for, or its
 * timers and its listener would stay.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { serialize } from 'bson';
import rsocket from 'rsocket-core';
import { type WebSocket, WebSocketServer } from 'ws';
import type { BucketLog } from './BucketLog.ts';
import { type SyncClient, syncLines } from './SyncSession.ts';

type Identify = (token: string) => Promise<Omit<SyncClient, 'address'> | null>;

/** The socket over which clients receive their rows: RSocket frames that carry BSON. */
export class SyncSocket {
  private readonly log: BucketLog;
  private readonly identify: Identify;
  private readonly sockets = new WebSocketServer({ noServer: true });

  constructor(log: BucketLog, identify: Identify) {
    this.log = log;
    this.identify = identify;
  }

  handleUpgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    this.sockets.handleUpgrade(request, socket, head, (client) => {
      // The host that the client itself asked for, since links to pictures must work from where it
      // is.
      this.serve(client, `http://${request.headers.host}`);
    });
  }

  close(): void {
    for (const client of this.sockets.clients) client.terminate();
    this.sockets.close();
  }

  private serve(socket: WebSocket, address: string): void {
    new rsocket.RSocketServer({
      transport: { bind: async (accept, divide) => new Connection(socket, accept, divide) },
      acceptor: {
        accept: async (setup) => {
          const { token = '' } = JSON.parse(setup.metadata?.toString() || '{}');
          // Looked up once for the connection; its streams end by the `expiresAt` that comes back.
          // A missing token is looked up as an empty text.
          const client = await this.identify(token.replace(/^(Token|Bearer) /, ''));
          if (!client) throw new Error('[PSYNC_S2106] Authentication required');
          return { requestStream: (...asked) => this.stream({ ...client, address }, ...asked) };
        },
      },
    }).bind();
  }

  private stream(
    client: SyncClient,
    payload: rsocket.Payload,
    firstCredit: number,
    responder: rsocket.OnTerminalSubscriber & rsocket.OnNextSubscriber & rsocket.OnExtensionSubscriber,
  ): rsocket.Requestable & rsocket.Cancellable & rsocket.OnExtensionSubscriber {
    const ended = new AbortController();
    // the client says how many lines it can take
    let credit = firstCredit;
    let wake = () => {};

    const send = async () => {
      const request = JSON.parse(payload.data?.toString() || '{}');
      for await (const line of syncLines(this.log, client, request, ended.signal)) {
        // With a credit of 2, the third line waits here until `request` grants more. The generator
        // rests meanwhile, so no lines pile up.
        while (credit <= 0 && !ended.signal.aborted) {
          await new Promise<void>((resolve) => {
            wake = resolve;
          });
        }
        // Leaving the loop also runs the generator's `finally`, which clears its timers and stops
        // its listening.
        if (ended.signal.aborted) return;
        credit -= 1;
        // A `REMOVE` has `data: undefined`, which is left out of the BSON.
        responder.onNext({ data: Buffer.from(serialize(line, { ignoreUndefined: true })) }, false);
      }
      if (!ended.signal.aborted) responder.onComplete();
    };
    send().catch((error) => {
      console.error('[sync] A client’s stream ended:', error);
      if (!ended.signal.aborted) responder.onError(error);
    });

    return {
      request: (more) => {
        credit += more;
        wake();
      },
      cancel: () => {
        // Both are needed: the signal ends a wait for changes, `wake` a wait for credit.
        ended.abort();
        wake();
      },
      onExtension: () => {},
    };
  }
}

type Bind = Parameters<rsocket.ServerTransport['bind']>;

/** One client's frames, in and out. */
class Connection extends rsocket.Deferred implements rsocket.DuplexConnection, rsocket.Outbound {
  multiplexerDemultiplexer!: ReturnType<Bind[1]>;
  private readonly socket: WebSocket;

  constructor(socket: WebSocket, accept: Bind[0], divide: Bind[1]) {
    super();
    this.socket = socket;
    socket.on('close', () => this.close());
    socket.on('error', (error) => this.close(error));
    // the first frame introduces the client; the others wait until somebody is there to take them
    let accepted: Promise<void> | undefined;
    socket.on('message', async (data) => {
      const frame = rsocket.deserializeFrame(data as Buffer);
      if (accepted) {
        // Frames that come while the client is still being identified wait for the same promise,
        // and go on in the order they came.
        await accepted;
        if (!this.done) this.multiplexerDemultiplexer.handle(frame);
      } else {
        this.multiplexerDemultiplexer = divide(frame, this);
        accepted = accept(frame, this);
      }
    });
  }

  get availability(): number {
    return this.done ? 0 : 1;
  }

  send(frame: rsocket.Frame): void {
    if (!this.done) this.socket.send(rsocket.serializeFrame(frame));
  }

  close(error?: Error): void {
    // Closing the socket brings a `close` event that calls this again; by then `done` is set.
    if (this.done) return;
    super.close(error);
    this.socket.close();
  }
}
