import { keyValueStorage } from './keyValueStorage';

const storageKey = 'launchPicture';

const toDataUrl = (picture: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(picture);
  });

export const saveLaunchPicture = async (address: string): Promise<void> => {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error('The picture could not be fetched');
  await keyValueStorage.setItem(storageKey, await toDataUrl(await reply.blob()));
};

export const getLaunchPicture = async (): Promise<string> =>
  (await keyValueStorage.getItem(storageKey)) ?? '';
