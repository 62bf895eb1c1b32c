import type { ImageRun, TextRun } from '#engine/text/markup';
import { fill, pieces } from '#engine/text/wrap';

export type Run = TextRun | ImageRun;
/** A stretch of one line that looks alike. */
export interface Segment {
  run: Run;
  text: string;
  x: number;
  width: number;
}
export interface Line {
  segments: Segment[];
  width: number;
}

/** Stands for a picture while the text is cut into pieces. */
const PICTURE = '\uFFFC';
const textOf = (run: Run): string => ('text' in run ? run.text : PICTURE);

/** Puts runs into lines of at most this width; 0 breaks at line ends only. */
export function flow(runs: Run[], maxWidth: number, measure: (text: string, run: Run) => number): Line[] {
  const width = maxWidth ? maxWidth + 0.5 : Infinity;
  return paragraphs(runs).flatMap((paragraph) => {
    const fitting = [...cut(paragraph, measure)].flatMap((parts) => (widthOf(parts) > width ? apart(parts, measure) : [parts]));
    return fill(fitting, width, widthOf).map(lineOf);
  });
}

/** Each letter for itself. */
function apart(parts: Segment[], measure: (text: string, run: Run) => number): Segment[][] {
  return parts.flatMap(({ run, text }) => [...text].map((letter) => [segment(run, letter, measure)]));
}

function lineOf(parts: Segment[][]): Line {
  const line: Line = { segments: [], width: 0 };
  for (const part of parts.flat()) append(line, part);
  return line;
}

const widthOf = (parts: Segment[]): number => parts.reduce((sum, part) => sum + part.width, 0);

function segment(run: Run, text: string, measure: (text: string, run: Run) => number): Segment {
  return { run, text, x: 0, width: measure(text, run) };
}

function append(line: Line, part: Segment): void {
  const last = line.segments.at(-1);
  if (last && last.run === part.run && 'text' in part.run) {
    last.text += part.text;
    last.width += part.width;
  } else line.segments.push({ ...part, x: line.width });
  line.width += part.width;
}

function paragraphs(runs: Run[]): Run[][] {
  const found: Run[][] = [[]];
  for (const run of runs) {
    const [first, ...others] = textOf(run).split('\n');
    const part = (text: string): Run => ('text' in run ? { ...run, text } : run);
    if (first) found.at(-1)!.push(part(first));
    for (const text of others) found.push(text ? [part(text)] : []);
  }
  return found;
}

/** The pieces between which a line may end. One piece may reach over several runs: a coloured word and its comma. */
function* cut(runs: Run[], measure: (text: string, run: Run) => number): Generator<Segment[]> {
  let index = 0;
  let used = 0;
  for (const piece of pieces(runs.map(textOf).join(''))) {
    const parts: Segment[] = [];
    for (let rest = piece; rest;) {
      const run = runs[index]!;
      const text = rest.slice(0, textOf(run).length - used);
      parts.push(segment(run, text, measure));
      rest = rest.slice(text.length);
      used += text.length;
      if (used === textOf(run).length) {
        index++;
        used = 0;
      }
    }
    yield parts;
  }
}
