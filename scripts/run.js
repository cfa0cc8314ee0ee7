// Every command enters here, so that it works on a fresh clone: this file needs nothing but Node.
const { spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const { SetupError } = require('./buildConfig');

// The relative paths below hold wherever the command was started.
process.chdir(path.join(__dirname, '..'));

function installIfNeeded() {
  const stamp = 'node_modules/.installed';
  // The stamp keeps the hash of the lock file last installed, so a changed lock file brings a new
  // installation.
  const wanted = createHash('sha1').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages…');
  const { status } = spawnSync('npm ci --include=dev --no-audit --no-fund --loglevel=error', {
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) throw new SetupError('The packages could not be installed: check the network and try again.');
  // Written only after success, so a failed installation is tried again next time.
  writeFileSync(stamp, wanted);
}

async function main([command, ...args]) {
  installIfNeeded();
  // `tsx` comes with the installed packages and must be loaded before a command in TypeScript can
  // be required.
  require('tsx/cjs');
  await require(`./commands/${command}.ts`).run(args);
}

main(process.argv.slice(2)).catch(error => {
  console.error(error instanceof SetupError ? error.message : error);
  process.exit(1);
});
