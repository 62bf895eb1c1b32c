import type { HttpReply } from '#client/proxy/proto/HttpProto';

/** The reply of a service, or null when it failed, refused or can't be read. */
export function readReply<T extends HttpReply>(error: string, text: string | null): T | null {
  const reply = error ? null : parse<T>(text);
  return reply?.status === 1 ? reply : null;
}

/** Why a service refused, as far as it said so. */
export function refusalText(text: string | null): string {
  return parse<HttpReply>(text)?.message ?? '';
}

function parse<T>(text: string | null): T | null {
  try {
    return JSON.parse(text!) as T;
  } catch {
    return null;
  }
}
