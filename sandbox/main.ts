/*
 * Starts the sandbox; the port comes from the first argument, SANDBOX_PORT or 4310.
 */
import { startSandbox } from './server.ts';

const port = Number(process.argv[2] ?? process.env['SANDBOX_PORT'] ?? 4310);
const app = process.argv[3];
const sandbox = await startSandbox(app ? { port, app } : { port });
console.log(`The sandbox answers at ${sandbox.origin}/sandbox`);
