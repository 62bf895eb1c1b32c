/*
 * Drives the socket manager from registration to handler over a transport whose `send` and `close`
 * do nothing: frames are written by hand and pushed in as if a server had sent them. Handlers, the
 * error display and the event listeners write to one list, so that a test sees both what was
 * reported and in which order. The session has to be entered first, because the way in for frames
 * exists only once a connection was made.
 */
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { SocketError, SocketEventType } from '#client/extension/socket/types/SocketEventType';
import { encode } from '#client/extension/stream/codec';
import { defineModule } from '#client/extension/stream/defineModule';
import { writeFrame, type Frame } from '#client/extension/stream/Frame';
import { Message, string, uint32 } from '#client/extension/stream/Message';
import { passTime, stopClock } from '#tests/time';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

class Ask_Mail_C2S extends Message({ id: uint32 }) {}
class AskR_Mail_S2C extends Message({ err: uint32, text: string }) {}
class NewsP_Mail_S2C extends Message({ text: string }) {}
/**
 * The ids follow this order: 1 for the request, 2 for its reply, 3 for the push. The tests address
 * messages by these numbers.
 */
const MailDefine = defineModule(9, { Ask_Mail_C2S, AskR_Mail_S2C, NewsP_Mail_S2C });

let socket: SocketMgr;
/**
 * Of the last frame that came in. A new session expects 1 first, so each test counts from 0.
 */
let number: number;
/** What reaches the handlers, errors and events, in order. */
let heard: unknown[];
let receive: (bytes: Uint8Array) => void;

beforeEach(() => {
  stopClock();
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  socket = SocketMgr.Ins;
  number = 0;
  heard = [];
  for (const { id, name, record, def } of MailDefine.messages) {
    const respond = ({ text, isDelay }: NewsP_Mail_S2C, args: unknown[]) => heard.push([text, ...args, ...(isDelay ? ['late'] : [])]);
    socket.register(9, id, name, record, def, id === 1 ? null : respond);
  }
  socket._errorParser = { error: (...error) => heard.push(error) };
  for (const type of [SocketEventType.ErrorMsg, SocketEventType.MsgTimeout, SocketEventType.Closed]) {
    socket.addListener(type, (_type, [code]) => heard.push(SocketEventType[type] + (code ? ` ${SocketError[code]}` : '')), null);
  }
  // The opening waits for a microtask: the line knows its connection only after this function has
  // returned, and `open` compares against it.
  socket.transport = (_address, events) => {
    receive = events.receive;
    queueMicrotask(events.open);
    return { send: () => {}, close: () => {} };
  };
});

afterEach(() => void vi.restoreAllMocks());

/**
 * `head` comes last and so overrides any field, even the running number, which still counts on.
 */
const arrive = (record: object, head: Partial<Frame> = {}): void => {
  const { id } = MailDefine.byRecord(record.constructor as typeof NewsP_Mail_S2C)!;
  const payload = encode(record.constructor as typeof NewsP_Mail_S2C, record);
  receive(writeFrame({ module: 9, message: id, number: ++number, answers: 0, received: 0, payload, ...head }));
};
const news = (text: string) => arrive(new NewsP_Mail_S2C({ text }));

/**
 * The wait lets the queued opening run before the session is entered.
 */
async function enter(): Promise<void> {
  socket.connect();
  await Promise.resolve();
  socket.enterSession('session', 0);
}

test('each reply finds the values of its request; a refusal goes to the error display unless the handler wants it', async () => {
  await enter();
  socket.send(9, 1, { id: 1 }, ['first']);
  socket.send(9, 1, { id: 2 }, ['second']);
  socket.send(9, 1, { id: 3 }, ['third']);
  arrive(new AskR_Mail_S2C({ text: 'b' }), { answers: 2 });
  arrive(new AskR_Mail_S2C({ err: 20003 }), { answers: 1 });
  // Marks the registered entry, so the same code 20003 now reaches the handler and not the error
  // display.
  socket.setReceiveErr(9, 2);
  arrive(new AskR_Mail_S2C({ err: 20003, text: 'c' }), { answers: 3 });
  expect(heard).toEqual([['b', 'second'], [9, 2, 20003], ['c', 'third']]);
});

test('held messages reach their handlers in order of arrival, also behind one that throws', async () => {
  await enter();
  socket.setIgnoreHook(9, 2);
  socket.isHookMsg = true;
  news('one');
  arrive(new AskR_Mail_S2C({ text: 'never held' }));
  news('two');
  news('three');
  expect(heard.splice(0)).toEqual([['never held']]);

  // Only the first replayed message, 'one', meets the error; the later calls reach the real `push`
  // again.
  const push = vi.spyOn(heard, 'push').mockImplementationOnce(() => {
    throw new Error('a broken handler');
  });
  socket.isHookMsg = false;
  push.mockRestore();
  expect(heard.splice(0)).toEqual([['two', 'late'], ['three', 'late']]);
  news('four');
  expect(heard).toEqual([['four']]);
});

// The last value tells whether the connection survives: unreadable content costs one message, a
// broken frame or number the whole connection.
test.each<[string, () => void, unknown[], boolean]>([
  ['an unknown message', () => arrive(new NewsP_Mail_S2C(), { message: 77 }), ['ErrorMsg UnknownMessage'], true],
  ['a damaged message', () => arrive(new NewsP_Mail_S2C(), { payload: new Uint8Array([9]) }), ['ErrorMsg DamagedMessage'], true],
  ['a cut frame', () => receive(new Uint8Array(30)), ['ErrorMsg DamagedMessage', 'Closed'], false],
  ['a frame out of order', () => arrive(new NewsP_Mail_S2C(), { number: 5 }), ['ErrorMsg DamagedMessage', 'Closed'], false],
  ['an oversized frame', () => receive(new Uint8Array(1 << 21)), ['ErrorMsg DamagedMessage', 'Closed'], false],
])('%s is reported once', async (_what, arrival, reports, connected) => {
  await enter();
  arrival();
  expect(heard).toEqual(reports);
  expect(socket.isConnecting()).toBe(connected);
});

test('a silent server is told of after 5 seconds and given up after 25', async () => {
  await enter();
  socket.send(9, 1, { id: 1 }, []);
  passTime(6);
  expect(heard).toEqual(['MsgTimeout']);
  news('still here');
  // The request counts as late again at 10, 15, 20, 25 and 30 seconds. The news at 6 has set the
  // count of timeouts back to 0, so the fifth of these ends the connection.
  passTime(26);
  expect(heard.slice(1)).toEqual([['still here'], ...Array(5).fill('MsgTimeout'), 'ErrorMsg Silence', 'Closed']);
});
