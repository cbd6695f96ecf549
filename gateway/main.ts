import { resolve } from 'node:path';
import { startGateway } from './server';

// Settings of the scripts that start the gateway: the exported web app, or the development server.
const { KELPA_APP_DIR, KELPA_APP_URL, KELPA_GATEWAY_PORT } = process.env;

startGateway({
  port: Number(KELPA_GATEWAY_PORT ?? 8090),
  appDir: resolve(KELPA_APP_DIR ?? 'dist/web'),
  appUrl: KELPA_APP_URL,
  say: console.log,
}).then(
  ({ port }) => console.log(`样例网关 http://127.0.0.1:${port}`),
  (error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
