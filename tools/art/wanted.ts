import { isTableName } from '#content/art/pictures/tables';
import { tables } from '#content/tables/index';
import { skillLooks } from '#content/tables/skills/skills';
import { prefabPaths, readPrefab } from '#tools/prefabs';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';

const PATH = /^[A-Za-z]\w*(?:\/[\w.+-]+)+$/;
const OTHER_FOLDERS = /(?:^|\/)(?:prefabs|config|materials|shaders|fonts|skills|stories|audio)\/|^(?:node|src|remote|assets|userProto)/;
const OTHER_FILES = /\.(?:js|ts|json|manifest|css|html)$/;
/** Columns that hold picture names, whatever these look like. */
const PICTURE_COLUMN = /icon|img|image|avatar|background|pic$/i;
/** What flies and strikes in battles, by its name in tables and looks of skills. */
const EFFECT = /^(?:bullet|strike)_/;

/** Heroes and their dresses wait in the hand book as shadows. */
const WITH_SHADOW = /^bust_(?:hero|summoner)_/;

/** Calls `found` with every text inside a value, and with the name of the field it stands in. */
function texts(value: unknown, found: (text: string, field: string) => void, field = ''): void {
  if (typeof value === 'string') found(value, field);
  else if (value && typeof value === 'object') {
    for (const [key, part] of Object.entries(value)) texts(part, found, Array.isArray(value) ? field : key);
  }
}

/** Every picture and model that tables, prefabs or the game's sources name, and those in `more`. */
export async function wantedPaths(more?: unknown): Promise<Set<string>> {
  const wanted = new Set<string>();
  const add = (path: string) => PATH.test(path) && !OTHER_FOLDERS.test(path) && !OTHER_FILES.test(path) && wanted.add(path);
  const addEffect = (name: string) => EFFECT.test(name) && wanted.add(`battleSkillRes/prefabs/${name}`);

  for (const { rows } of tables) {
    texts(rows, (text, field) => {
      if (field === 'model' && text) add(`model/${text}/${text}`);
      else if (field === 'img_title') JSON.parse(text).forEach((name: string) => [`ext_ui/activity/title/${name}`, `shuzhi/item_${name}`].forEach(add));
      else if (field === 'constValue') texts(JSON.parse(text), (name) => isTableName(name) && add(`shuzhi/${name}`));
      else if (text.includes('/')) add(text);
      else if (EFFECT.test(text)) addEffect(text);
      else if (WITH_SHADOW.test(text)) [text, text.replace('bust', 'shadow')].forEach((name) => add(`shuzhi/${name}`));
      else if (isTableName(text) || (PICTURE_COLUMN.test(field) && /^[a-z][\w-]+$/i.test(text))) add(`shuzhi/${text}`);
    });
  }
  texts(more, add);
  texts(skillLooks.trees, addEffect);
  for (const path of await prefabPaths()) texts(await readPrefab(path), add);
  for (const file of await readdir('client', { recursive: true })) {
    if (!file.endsWith('.ts') || file.endsWith('.test.ts')) continue;
    const source = await readFile(join('client', file), 'utf8');
    for (const [, text] of source.matchAll(/(?<!from |import\(|MaterialPath\()'([\w./+-]+)'/g)) {
      add(text!);
      addEffect(text!);
    }
  }
  return wanted;
}
