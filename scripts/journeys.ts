// Builds the app and runs the browser journeys alone: npm run journeys [-- part of a file's name]
import { rmSync } from 'node:fs';
import { finished, outputOf } from './processes';
import { runJourneys } from './runJourneys';
import { exportWeb } from './tools';

const folder = `.tmp/web-${process.pid}`;
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

console.log('Building the app…');
const build = exportWeb(folder);
const output = outputOf(build);
if ((await finished(build)) !== 0) {
  console.log(output());
  process.exit(1);
}
process.exit((await runJourneys(folder, process.argv[3])) ? 0 : 1);
