import { cbc } from '@noble/ciphers/aes.js';
import { concatBytes, randomBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';

const MAGIC = utf8ToBytes('Salted__');

/** OpenSSL's EVP_BytesToKey with MD5 and one round: a key of 32 bytes and an initialisation vector of 16. */
function cipher(passPhrase: string, salt: Uint8Array) {
  const pass = utf8ToBytes(passPhrase);
  let block: Uint8Array = new Uint8Array();
  let all: Uint8Array = new Uint8Array();
  while (all.length < 48) all = concatBytes(all, (block = md5(concatBytes(block, pass, salt))));
  return cbc(all.subarray(0, 32), all.subarray(32, 48));
}

/** Writes what `openssl enc -aes-256-cbc -md md5 -a -A` writes. */
export function encipher(text: string, passPhrase: string, salt = randomBytes(8)): string {
  const bytes = concatBytes(MAGIC, salt, cipher(passPhrase, salt).encrypt(utf8ToBytes(text)));
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

/** Throws on another pass phrase and on damaged text. */
export function decipher(base64: string, passPhrase: string): string {
  const bytes = Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
  if (!MAGIC.every((byte, i) => bytes[i] === byte)) throw new Error('Not in the salted format of OpenSSL');
  const plain = cipher(passPhrase, bytes.subarray(8, 16)).decrypt(bytes.subarray(16));
  return new TextDecoder('utf-8', { fatal: true }).decode(plain);
}
