import { spawnSync } from 'node:child_process';
import { accessSync, constants, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const isProgram = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const findChromium = () => {
  if (process.env.KELPA_CHROMIUM) return process.env.KELPA_CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
};

const isDebian = () => {
  try {
    return /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));
  } catch {
    return false;
  }
};

const hasChineseFont = () =>
  !!spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' }).stdout?.trim();

const install = (packages: string[]) => {
  console.log(`Installing ${packages.join(', ')}…`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  for (const args of [['update'], ['install', '-y', '--no-install-recommends', ...packages]]) {
    const { status, stdout, stderr } = spawnSync('apt-get', args, { env, encoding: 'utf8' });
    if (status !== 0) throw new Error(`apt-get ${args[0]} failed:\n${stdout}${stderr}`);
  }
};

/**
 * The path of Chromium. As root on Debian, installs it and a Chinese font first if they are missing.
 */
export const provideChromium = () => {
  if (isDebian() && process.getuid?.() === 0) {
    const packages = [
      ...(findChromium() ? [] : ['chromium']),
      ...(hasChineseFont() ? [] : ['fontconfig', 'fonts-noto-cjk']),
    ];
    if (packages.length) install(packages);
  }
  const found = findChromium();
  if (found) return found;
  throw new Error(
    'No Chromium found. Install it (Debian: sudo apt-get install chromium fonts-noto-cjk) or set KELPA_CHROMIUM to the program.',
  );
};
