/**
 * Sends /sandbox requests to the SANDBOX address, or to local port 4310 if unset.
 */
export default { '/sandbox': { target: process.env.SANDBOX ?? 'http://127.0.0.1:4310' } };
