import type { KeyValueStorage } from './keyValueStorage';

const databaseName = 'kelpa-keys';
const storeName = 'keys';
const itemPrefix = 'secret:';

const answer = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** The browser keeps the key and never shows it to a script: it can only be used. */
const loadKey = async () => {
  const opening = indexedDB.open(databaseName, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(storeName);
  const [database, fresh] = await Promise.all([
    answer(opening),
    crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']),
  ]);
  try {
    const keys = database.transaction(storeName, 'readwrite').objectStore(storeName);
    // One transaction: a second tab that starts now gets the same key.
    const stored: CryptoKey | undefined = await answer(keys.get('main'));
    if (stored) return stored;
    await answer(keys.put(fresh, 'main'));
    return fresh;
  } finally {
    database.close();
  }
};

let key: Promise<CryptoKey | undefined> | undefined;

/** Undefined where the browser offers no key store: on plain HTTP or with storage shut off. */
const getKey = () => {
  key ??= loadKey().catch(() => undefined);
  return key;
};

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (unit) => unit.charCodeAt(0));

const ivLength = 12;

const encrypt = async (secretKey: CryptoKey, value: string) => {
  const iv = crypto.getRandomValues(new Uint8Array(ivLength));
  const data = new TextEncoder().encode(value);
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, secretKey, data);
  return toText(new Uint8Array([...iv, ...new Uint8Array(sealed)]));
};

const decrypt = async (secretKey: CryptoKey, sealed: string) => {
  const bytes = toBytes(sealed);
  const iv = bytes.slice(0, ivLength);
  const data = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv },
    secretKey,
    bytes.slice(ivLength),
  );
  return new TextDecoder().decode(data);
};

export const secretStorage: KeyValueStorage = {
  async getItem(name) {
    const secretKey = await getKey();
    if (!secretKey) return sessionStorage.getItem(itemPrefix + name);
    const sealed = localStorage.getItem(itemPrefix + name);
    // A text whose key has been lost can't be read any more: it counts as absent.
    return sealed === null ? null : decrypt(secretKey, sealed).catch(() => null);
  },
  async setItem(name, value) {
    const secretKey = await getKey();
    if (secretKey) localStorage.setItem(itemPrefix + name, await encrypt(secretKey, value));
    else sessionStorage.setItem(itemPrefix + name, value);
  },
  async removeItem(name) {
    localStorage.removeItem(itemPrefix + name);
    sessionStorage.removeItem(itemPrefix + name);
  },
};
