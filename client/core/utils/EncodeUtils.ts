import { RefClass } from '#client/extension/basecore/RefDecorator';

const ENTITIES = [['&nbsp;', ' '], ['&lt;', '<'], ['&gt;', '>'], ['&amp;', '&'], ['&quot;', '"'], ['&apos;', "'"]] as const;

@RefClass
export class EncodeUtils {
  /** One entity after the other, as the web services write them: "&amp;quot;" is a quotation mark. */
  static decodeWebStr(text: string): string {
    return ENTITIES.reduce((decoded, [entity, character]) => decoded.replaceAll(entity, character), text);
  }

  static decodeBase64(text: string): string {
    return new TextDecoder().decode(Uint8Array.from(atob(text), (byte) => byte.charCodeAt(0)));
  }
}
