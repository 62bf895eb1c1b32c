import { ReplyStatus } from '#client/proxy/proto/HttpProto';
import { signature } from '#client/rules/signature';
import { Faults } from '#host/Faults';
import type { HostParts } from '#host/HostParts';
import { Allowance } from '#host/http/Allowance';
import type { IncomingMessage, ServerResponse } from 'node:http';

export type Query = ReadonlyMap<string, string>;
/** `from` is the address of whoever asks, `origin` the one under which he has reached this host. */
export type HttpAction = (query: Query, from: string, origin: string) => unknown;
type Answer = { status: number; body: unknown };
/** The reply breaks off, never comes, or is replaced by `reply`. */
type ReplyFault = { fault: 'fail' | 'silence' | 'replace'; reply?: unknown };

/** Thrown by an action to refuse a request; the client gets the message. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status = ReplyStatus.Refused,
  ) {
    super(message);
  }
}

/** The requests of the game, each signed: a service is a path, an action one of its replies. */
export class HttpServices {
  readonly #actions = new Map<string, HttpAction>();
  readonly #open = new Set<HttpAction>();
  /** By action, or by path for a request that has none. */
  readonly #faults = new Faults<ReplyFault>();
  /** Many times what a start of the game asks for. */
  readonly #requests = new Allowance(1200, 60_000);

  constructor(private readonly parts: HostParts) {
    parts.control.register('http', ({ action, times, ...fault }: ReplyFault & { action: string; times?: number }) => this.#faults.expect(action, fault, times));
  }

  on(service: string, action: string, answer: HttpAction): void {
    this.#actions.set(`/${service}?${action}`, answer);
  }

  /** A request that carries no signature, and is its own path. */
  onUnsigned(path: string, answer: HttpAction): void {
    this.#actions.set(`/${path}?`, answer);
    this.#open.add(answer);
  }

  /** Null when the address belongs to none of the services. */
  async answer(url: URL, from = ''): Promise<Answer | null> {
    const query = new Map(url.searchParams);
    const name = query.get('action') ?? '';
    const action = this.#actions.get(`${url.pathname}?${name}`);
    if (!action) return null;
    if (!this.#requests.isLeft(from)) return refusal(429, 'too many requests');
    this.#requests.take(from);
    if (!this.#open.has(action) && !this.#isSigned(url.searchParams, query)) return refusal(403, 'wrong signature');
    const fault = this.#faults.take(name || url.pathname.slice(1));
    if (fault) return faulty(fault);
    try {
      return { status: 200, body: await action(query, from, url.origin) };
    } catch (error) {
      if (error instanceof Refusal) return refusal(200, error.message, error.status);
      console.error(`${url.pathname} ${name} failed`, error);
      return refusal(500, 'the host failed');
    }
  }

  async handle(url: URL, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const answer = await this.answer(url, request.socket.remoteAddress);
    if (!answer) return false;
    const kind = typeof answer.body === 'string' ? 'text/plain' : 'application/json';
    response.writeHead(answer.status, { 'content-type': `${kind}; charset=utf-8`, 'cache-control': 'no-store' });
    response.end(written(answer.body));
    return true;
  }

  #isSigned(sent: URLSearchParams, query: Query): boolean {
    const { signKey, project } = this.parts.settings;
    const signed = [...query].filter(([key]) => key !== 'sign');
    return sent.size === query.size && query.get('sign') === signature(signed, signKey + project);
  }
}

/** A text goes out as it is. */
export const written = (body: unknown): string => (typeof body === 'string' ? body : JSON.stringify(body));

/** What a request must bring. */
export function valueOf(query: Query, name: string): string {
  const value = query.get(name);
  if (!value) throw new Refusal(`${name} is missing`);
  return value;
}

async function faulty({ fault, reply = null }: ReplyFault): Promise<Answer> {
  if (fault === 'silence') return new Promise(() => {});
  return fault === 'fail' ? { status: 503, body: null } : { status: 200, body: reply };
}

function refusal(status: number, message: string, reason = ReplyStatus.Refused): Answer {
  return { status, body: { status: reason, message } };
}
