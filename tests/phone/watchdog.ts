import { Worker } from 'node:worker_threads';

/** Runs beside the script, which could not end itself. */
const watch = `
  const { parentPort, workerData } = require('node:worker_threads');
  let timer;
  parentPort.on('message', (place) => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      require('node:fs').writeSync(1, '✗ ' + place + ': The script runs without end\\n');
      for (const id of workerData) process.kill(id, 'SIGKILL');
    }, 120_000);
  });`;

/**
 * Ends these processes when two minutes pass without a new place: a script that loops keeps
 * everything else from running.
 */
export const createWatchdog = (processes: number[]) => {
  const worker = new Worker(watch, { eval: true, workerData: processes });
  return (place: string) => worker.postMessage(place);
};
