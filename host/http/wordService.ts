import { screened } from '#host/game/words';
import type { HttpServices } from '#host/http/HttpServices';

/** Where the client asks about a text; `&f=` and the text follow. */
export const WORDS_PATH = 'words?v=1';

/** "TRUE" for a text that may be used, else the one to use in its place. */
export function addWordService(http: HttpServices): void {
  http.onUnsigned('words', (query) => {
    const text = query.get('f') ?? '';
    const clean = screened(text);
    return clean === text ? 'TRUE' : clean;
  });
}
