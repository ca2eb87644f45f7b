/**
 * English texts, nested by key: common.close gives "Close".
 */
const en = { common: { close: 'Close' }, error: { connection: 'Please Check Your Connection' } };

export default en;
