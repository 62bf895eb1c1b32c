/** One end of a connection, whatever carries it. Each `send` arrives as one piece, or not at all. */
export type Connection = {
  send(bytes: Uint8Array): void;
  /** What the other end sent before may still arrive there; here nothing more does. */
  close(): void;
};

/** Who is told what happens on a connection. */
export type ConnectionEvents = {
  receive(bytes: Uint8Array): void;
  close(): void;
};

/** Opens a connection to the host. `close` comes also when it can't be opened. */
export type Connect = (address: string, events: ConnectionEvents & { open(): void }) => Connection;
