import type { WebSocket } from 'ws';

/** In ms, from one ping to the next. Browsers answer them, also for a page that nobody sees. */
const PAUSE = 10_000;
const MOST_UNANSWERED = 4;

/**
 * Cuts off whoever has fallen silent: a phone that leaves the network says no goodbye. Counts pings, not seconds, since a
 * host that has slept hasn't listened.
 */
export function keepPulse(socket: WebSocket): void {
  let unanswered = 0;
  const pulse = setInterval(() => {
    // The answers of a flood wait in it.
    if (socket.isPaused) return;
    if (unanswered++ < MOST_UNANSWERED) socket.ping();
    else socket.terminate();
  }, PAUSE);
  socket.on('pong', () => (unanswered = 0));
  socket.on('close', () => clearInterval(pulse));
}
