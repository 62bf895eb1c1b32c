/*
 * Checks the content tables from the command line, or prints a view of them. The first argument
 * picks what to do: none runs the check, and an unknown one prints the help. The check and a table
 * that can't be found set a failing exit code.
 */
import { hostTables } from '#client/config/hostTables';
import { mainTables } from '#client/config/lo/mainTables';
import { tables } from '#content/tables/index';
import { Content } from '#tools/content/check/Content';
import { problems } from '#tools/content/check/problems';
import { writeSheet } from '#tools/content/sheet';
import { drawTenants, drawWalls } from '#tools/content/walls';

const HELP = `npm run content:check                       looks for mistakes in the tables
npm run content:check -- --show TABLE WORD  prints the rows of a table that hold a word or number
npm run content:check -- --walls            how strong players have to be for each chapter, and for its boss
npm run content:check -- --tenants          whether the enemies outside the campaign are as strong as they say
npm run content:check -- --sheet FILE       every hero, enemy and item as one picture`;
const MOST_PROBLEMS = 40;

const content = new Content(tables);

function check(): void {
  // Collected in full before printing, so that the number of problems left out can be told.
  const found = [...problems(content)];
  for (const problem of found.slice(0, MOST_PROBLEMS)) console.error(problem);
  if (found.length > MOST_PROBLEMS) console.error(`… and ${found.length - MOST_PROBLEMS} more`);
  // Sets the code without ending the process, so that what was printed can still be written out.
  if (found.length) process.exitCode = 1;
  else console.log(`${content.tables.length} tables are sound`);
}

function show(name = '', word = ''): void {
  const all = { ...mainTables, ...hostTables };
  // The ending `LO` may be left off. Where both groups hold the same name, the host's table
  // counts.
  const table = all[name] ?? all[`${name}LO`];
  if (!table) {
    console.error(`no table is called ${name}`);
    process.exitCode = 1;
    return;
  }
  // Searches the row as JSON text, so field names match as well, and 12 also finds 312. Without a
  // word every row is shown.
  const rows = content.rows(table).filter((row: object) => JSON.stringify(row).includes(word));
  for (const row of rows) console.log(row);
  console.log(`${rows.length} of ${content.rows(table).length} rows`);
}

/**
 * The first two entries are the path of Node and that of the script.
 */
const [command, first, second] = process.argv.slice(2);
if (!command) check();
else if (command === '--show') show(first, second);
else if (command === '--walls') console.log(drawWalls());
else if (command === '--tenants') console.log(drawTenants());
else if (command === '--sheet') console.log(`${await writeSheet(content, first ?? 'build/sheet.png')} cards`);
else console.log(HELP);
