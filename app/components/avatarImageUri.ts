import { settings } from '@/core/settings';
import { USER_AVATAR } from './thumbnails';

const supportsAvatarThumbnail = (address: string) => {
  const host = /^https?:\/\/(?:[^/?#]*@)?([^/?#:]+)(?::\d+)?(?=[/?#]|$)/i.exec(address)?.[1];
  return settings.thumbnailDomains.some((domain: string) =>
    `.${host?.toLowerCase()}`.endsWith(`.${domain}`),
  );
};

/** The address of the small picture, on the hosts that make one. */
export const getAvatarImageUri = (address: string) => {
  if (!supportsAvatarThumbnail(address)) return address;
  const [path] = address.split(/[?#]/, 1);
  return path.includes('!') ? address : `${path}!${USER_AVATAR}${address.slice(path.length)}`;
};
