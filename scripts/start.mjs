// npm start, on the Node.js that the machine has; the rest runs on the one that the packages bring.
import { spawn } from 'node:child_process';
import { installPackages } from './setup.mjs';

installPackages();
spawn('node scripts/serve.ts', { shell: true, stdio: 'inherit' }).on('exit', (code) => process.exit(code ?? 0));
