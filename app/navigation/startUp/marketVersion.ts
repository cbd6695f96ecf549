import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { settings } from '@/core/settings';
import { device } from '@/platform/device';

interface MarketVersion {
  /** The newest build that the market offers. */
  fullVersionCode: number | string;
}

const getAccessToken = async () => {
  const { host, clientId, clientSecret } = settings.market;
  const { data } = await mainHttpClient.get<{ access_token: string }>(`${host}/oauth2/v1/token`, {
    params: {
      client_id: clientId,
      client_secret: clientSecret,
      grant_type: 'client_credentials',
    },
    ignoreSign: true,
  });
  return data.access_token;
};

/** What the handset maker's market knows of this app. Never rejects. */
export const getOPPOPackageInfo = async (): Promise<MarketVersion | undefined> => {
  const { host, clientId, clientSecret } = settings.market;
  if (!host || !clientId || !clientSecret) return undefined;
  try {
    const token = await getAccessToken();
    const time = String(Date.now());
    const nonce = String(Math.floor(Math.random() * 20001));
    const text = `access_token=${token}&timestamp=${time}&nonce=${nonce}&pkg=${device.packageId}`;
    const reply = await mainHttpClient.get(`${host}/selfupdate/query/version`, {
      params: { pkg: device.packageId },
      headers: {
        Authorization: token,
        'X-Client-Send-Utc-Ms': time,
        'X-Nonce': nonce,
        'X-Api-Sign': bytesToHex(hmac(sha256, utf8ToBytes(clientSecret), utf8ToBytes(text))),
      },
      ignoreSign: true,
      useStatus: true,
    });
    return reply?.status === '200' ? reply.result : undefined;
  } catch {
    return undefined;
  }
};
