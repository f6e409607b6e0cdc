// Runs on whatever Node the machine has (20 or newer), before anything is installed.
// Installs packages when the lock file changed, then runs scripts/NAME.ts on the project's own Node.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const OLDEST_NODE = 20;

function fail(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

function packagesOf(file) {
  try {
    return JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  } catch {
    return undefined;
  }
}

// npm writes the second file last, so an install that was cut short counts as missing.
function isInstalled() {
  const wanted = packagesOf('package-lock.json');
  const present = packagesOf('node_modules/.package-lock.json');
  if (!wanted) fail('package-lock.json is missing or damaged.');
  if (!present || !existsSync(join(root, 'node_modules/.bin/node'))) return false;
  return Object.entries(wanted).every(
    ([path, entry]) => path === '' || entry.optional || present[path]?.version === entry.version,
  );
}

function install() {
  console.log('Installing packages (once, and when package-lock.json changes) …');
  const command = existsSync(join(root, 'node_modules/.package-lock.json')) ? 'install' : 'ci';
  const quiet = ['--no-audit', '--no-fund', '--loglevel=error', '--prefer-offline'];
  const patience = ['--fetch-retries=2', '--fetch-retry-mintimeout=1000'];
  const npm = spawnSync('npm', [command, ...quiet, ...patience], { cwd: root, encoding: 'utf8' });
  if (npm.error) fail(`npm could not be started: ${npm.error.message}`);
  if (npm.status === 0) return;

  const said = `${npm.stdout}${npm.stderr}`;
  const offline = /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|ENETUNREACH|ETIMEDOUT|ENOTCACHED/;
  if (offline.test(said)) {
    fail(
      'The package registry can’t be reached, and packages are missing. ' +
        'Connect this machine to the network and run the command again.',
    );
  }
  fail(`Packages could not be installed:\n${said.trim()}`);
}

if (Number.parseInt(process.versions.node, 10) < OLDEST_NODE) {
  fail(`Node ${process.versions.node} is too old; install Node.js ${OLDEST_NODE} or newer.`);
}
if (!isInstalled()) install();

const [name, ...rest] = process.argv.slice(2);
const script = join(root, 'scripts', `${name}.ts`);
const flags = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
const child = spawn(join(root, 'node_modules/.bin/node'), [...flags, script, ...rest], {
  cwd: root,
  stdio: 'inherit',
});

// Ctrl-C reaches the child by itself; this process waits until it has put its things away.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => child.kill());
// npm's shell keeps a SIGTERM for itself, and leaves this process to another parent.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && child.kill(), 500).unref();
child.on('exit', (code, signal) => process.exit(code ?? (signal ? 1 : 0)));
