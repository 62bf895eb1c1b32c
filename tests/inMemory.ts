import type { Connect, Connection, ConnectionEvents } from '#client/extension/stream/Connection';
import { TimeMgr } from '#client/extension/time/TimeMgr';

/** What becomes of a piece that was sent: how many of its bytes arrive, and whether the connection ends there. */
export type Carrier = (bytes: Uint8Array) => { arrive: number; cut: boolean };

const reliable: Carrier = (bytes) => ({ arrive: bytes.length, cut: false });

/** Connects the client with a host in the same process. */
export function inMemory(host: { accept(connection: Connection): ConnectionEvents }, carrier = reliable): Connect {
  return (_address, client) => {
    let open = true;
    const later = (step: () => void) => queueMicrotask(() => open && step());
    const close = () =>
      later(() => {
        open = false;
        visitor.close();
        client.close();
      });
    const sendTo = (receiver: () => ConnectionEvents) => (bytes: Uint8Array) => {
      const { arrive, cut } = carrier(bytes);
      if (arrive > 0) later(() => receiver().receive(bytes.slice(0, arrive)));
      if (cut) close();
    };
    const visitor: ConnectionEvents = host.accept({ send: sendTo(() => client), close });
    later(client.open);
    return { send: sendTo(() => visitor), close };
  };
}

/** Whatever the host says arrives so many seconds later. */
export const late = (connect: Connect, seconds: number): Connect => (address, client) =>
  connect(address, { ...client, receive: (bytes) => void TimeMgr.Ins.callLater(seconds, () => client.receive(bytes)) });
