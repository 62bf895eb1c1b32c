import type { Connect } from '#client/extension/stream/Connection';

/** The address may be relative to the page. */
export const openWebSocket: Connect = (address, events) => {
  const url = new URL(address, location.href);
  url.protocol = url.protocol.replace('http', 'ws');
  const socket = new WebSocket(url);
  socket.binaryType = 'arraybuffer';
  socket.onopen = events.open;
  socket.onmessage = ({ data }) => events.receive(new Uint8Array(data as ArrayBuffer));
  socket.onclose = events.close;
  return {
    send: (bytes) => socket.send(bytes as Uint8Array<ArrayBuffer>),
    close: () => socket.close(),
  };
};
