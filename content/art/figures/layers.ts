/** A piece of a drawing; `part` tells what of the face it is. */
export interface Layer {
  part: 'eyes' | 'mouth' | null;
  body: string;
}

/**
 * Takes a drawing apart where a face acts: what lies below it, eyes, mouth, what lies above. Each layer keeps the
 * groups around it, so that it stays in its place.
 */
export function layers(markup: string): Layer[] {
  const found: Layer[] = [];
  /** The groups that are open now, and those that were where the present layer began. */
  const around: string[] = [];
  let open = '';
  let from = 0;
  const cut = (until: number, part: Layer['part']) => {
    const inner = markup.slice(from, until);
    const shows = /<(?!\/?g\b)/.test(inner);
    if (shows) found.push({ part, body: open + inner + '</g>'.repeat(around.length) });
    open = around.join('');
    from = until;
  };
  let acting: Layer['part'] = null;
  let depth = 0;
  for (const { 0: tag, index } of markup.matchAll(/<\/?g\b[^>]*>/g)) {
    const part = /class="(eyes|mouth)"/.exec(tag)?.[1] as Layer['part'] | undefined;
    if (part) {
      cut(index, null);
      [acting, depth] = [part, around.length];
    }
    if (tag.startsWith('</')) around.pop();
    else around.push(tag);
    if (acting && around.length === depth) {
      cut(index + tag.length, acting);
      acting = null;
    }
  }
  cut(markup.length, null);
  return found;
}
