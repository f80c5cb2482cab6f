import { spawn } from 'node:child_process';

/** Scripts of the package to run side by side; the output of each stays in one piece. */
const steps = process.argv.slice(2);

function run(step: string) {
  const started = Date.now();
  const child = spawn('npm', ['run', '--silent', step], {
    env: { ...process.env, FORCE_COLOR: '1' },
  });
  let output = '';
  child.stdout.on('data', (data) => (output += data));
  child.stderr.on('data', (data) => (output += data));
  return new Promise<boolean>((resolve) => {
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(0);
      console.log(`${code === 0 ? '✓' : '✗'} ${step} (${seconds} s)`);
      if (code !== 0 || step === 'unit') console.log(output);
      resolve(code === 0);
    });
  });
}

Promise.all(steps.map(run)).then((results) => {
  process.exitCode = results.every(Boolean) ? 0 : 1;
});
