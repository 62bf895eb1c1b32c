import { ReplyStatus, type HttpReply } from '#client/proxy/proto/HttpProto';

/** The reply of a service, or null when it failed, refused or can't be read. */
export function readReply<T extends HttpReply>(error: string, text: string | null): T | null {
  const reply = error ? null : parseReply<T>(text);
  return reply?.status === ReplyStatus.Done ? reply : null;
}

/** Why a service refused, as far as it said so. */
export function refusalText(text: string | null): string {
  return parseReply<HttpReply>(text)?.message ?? '';
}

/** Null where a service answers anything but JSON: a proxy on the way may have sent a page. */
export function parseReply<T>(text: string | null): T | null {
  try {
    return JSON.parse(text!) as T;
  } catch {
    return null;
  }
}
