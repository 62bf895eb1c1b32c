// Brings a fresh or outdated checkout to where the other commands can run. Plain JavaScript: it runs before any package is there.
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import process, { chdir, env, exit, platform } from 'node:process';
import { fileURLToPath } from 'node:url';
import { listNames } from './names.mjs';

chdir(fileURLToPath(new URL('..', import.meta.url)));

const [major] = process.versions.node.split('.').map(Number);
if (major < 20) fail(`Node.js 20 or newer is needed, this is ${process.version}.`);
installPackages();
listNames();
if (process.argv.includes('--browser')) findBrowser();

function installPackages() {
  if (isInstalled()) return;
  const release = takeTurn();
  if (!isInstalled()) {
    console.log('Installing packages …');
    if (!run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])) {
      release();
      fail('The packages could not be installed (npm ci).');
    }
  }
  release();
}

/** Two commands in a new folder would install over each other: the second one waits. Of one that was broken off, only the note is left. */
function takeTurn() {
  const note = 'build/installing';
  mkdirSync('build', { recursive: true });
  for (let told = false; ; told = true) {
    try {
      writeFileSync(note, String(process.pid), { flag: 'wx' });
      return () => rmSync(note, { force: true });
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    if (isLeftBehind(note)) rmSync(note, { force: true });
    else if (!told) console.log('Another command is installing the packages …');
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 300);
  }
}

function isLeftBehind(note) {
  try {
    const owner = Number(readFileSync(note, 'utf8'));
    return owner > 0 && !process.kill(owner, 0);
  } catch (error) {
    return error.code === 'ESRCH';
  }
}

/** npm notes in the second file what it has installed, when it's done. Packages for other systems are missing there. */
function isInstalled() {
  const [wanted, present] = ['package-lock.json', 'node_modules/.package-lock.json'].map((file) => {
    return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
  });
  return Object.entries(wanted).every(([path, { version, optional }]) => !path || optional || present[path]?.version === version);
}

/** Browser tests need Chromium: CHROMIUM names it, else it is found on PATH, else Debian's package is installed. */
function findBrowser() {
  if (env.CHROMIUM) {
    if (!existsSync(env.CHROMIUM)) fail(`CHROMIUM names "${env.CHROMIUM}", which isn't there.`);
    return;
  }
  const onPath = () => ['chromium', 'chromium-browser', 'google-chrome'].some((name) => spawnSync('which', [name]).status === 0);
  if (onPath()) return;
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    console.log('Installing Chromium …');
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], { DEBIAN_FRONTEND: 'noninteractive' });
  }
  if (!onPath()) fail('The browser tests need Chromium. Install it, or name it in CHROMIUM.');
}

function run(command, args, more = {}) {
  // On Windows, npm is a script.
  const options = { stdio: ['ignore', 'ignore', 'inherit'], env: { ...env, ...more }, shell: platform === 'win32' };
  return spawnSync(command, args, options).status === 0;
}

function fail(message) {
  console.error(message);
  exit(1);
}
