/**
 * How the file of the players came to look as it does. A file remembers how many of these steps it has taken: new ones
 * go to the end, and those that are there stay as they are.
 */
export const STEPS = [
  // The order of the places is that in which the records came.
  `CREATE TABLE records (place INTEGER PRIMARY KEY, shelf TEXT NOT NULL, id TEXT NOT NULL, value TEXT NOT NULL, UNIQUE (shelf, id))`,
  // An id is never given twice, even after its role has gone. Smaller ones are the robots'.
  `CREATE TABLE roles (playerId INTEGER PRIMARY KEY AUTOINCREMENT, serverId INTEGER NOT NULL, account TEXT NOT NULL, UNIQUE (serverId, account));
   INSERT INTO sqlite_sequence VALUES ('roles', 99999)`,
  // The negative score lets one index give the order: the best first, and of equal ones the earlier.
  `CREATE TABLE scores (board TEXT, member INTEGER, minus INTEGER NOT NULL, since INTEGER NOT NULL, PRIMARY KEY (board, member)) WITHOUT ROWID;
   CREATE INDEX ranking ON scores (board, minus, since, member)`,
  `CREATE TABLE events (name TEXT, data TEXT, at INTEGER NOT NULL, PRIMARY KEY (name, data)) WITHOUT ROWID;
   CREATE INDEX due ON events (at)`,
  `CREATE TABLE spent (kind TEXT, code TEXT, PRIMARY KEY (kind, code)) WITHOUT ROWID`,
  // What has failed waits for another try and keeps its own date.
  `ALTER TABLE events ADD COLUMN notBefore INTEGER NOT NULL DEFAULT 0`,
];
